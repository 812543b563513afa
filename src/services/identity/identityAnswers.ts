export interface FlowMessage {
  id: number;
  text: string;
  type: 'error' | 'info' | 'success';
}

interface FlowNode {
  group: string;
  attributes: { name?: string; value?: unknown };
  messages: FlowMessage[];
}

interface Identity {
  id: string;
  traits: { emails: string[] };
  verifiable_addresses?: { id: string; value: string; verified: boolean }[];
  /** `uuid` is the member's; the identity's own id is another. */
  metadata_public?: { uuid: string };
}

/** A form of the identity server: opened by a GET, answered by a POST that carries its id. */
export interface Flow {
  id: string;
  /** `action` is an address whose "flow" query value is the id. */
  ui: { action: string; nodes: FlowNode[]; messages?: FlowMessage[] };
  identity?: Identity;
  session_token_exchange_code?: string;
  /** What a recovery grants for the right code: a session, and the flow that takes the new password. */
  continue_with?: { action: string; ory_session_token?: string; flow?: { id: string } }[];
}

export interface Session {
  id: string;
  identity: Identity;
}

export interface SignedIn {
  session_token: string;
  session: Session;
}

// A refused form comes back whole, with its messages; other failures have an `error`.
declare module '@/core/ApiResponse' {
  interface Problem {
    error?: { id?: string; code?: number; message?: string; reason?: string };
    id?: string | number;
    reason?: string;
    ui?: Flow['ui'];
    redirect_browser_to?: string;
    /** The successor of a flow that has expired. */
    use_flow_id?: string;
  }
}
