/** French drops a vowel before the words of a duration: "que une heure" reads "qu’une heure". */
export const elide = (text: string) => text.replace(/\b(qu|d)e (?=une? )/g, '$1’');
