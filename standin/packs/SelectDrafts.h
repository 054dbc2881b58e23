#pragma once

#include "standin/User.h"

namespace StandIn {

class Peers;
class Session;

/// In a draft, the user picks several cards, each from up to five candidates. These are the drafts that they have paid
/// for and not finished. If the user leaves the game during a draft, it goes on at the next login.
struct SelectDrafts {
  struct Draft {
    int itemID = 0;
    /// The cards that were picked so far, and those of which the user picks the next one.
    std::vector<Card> picks, candidates;
    KEPT(itemID, picks, candidates)
  };

  /// The first one is under way, the others wait.
  std::vector<Draft> open;
  KEPT(open)
};

/// How often the user picks in such a draft; 0 for an item that is not a draft.
int PicksOf(int itemID);
/// Begins that many drafts, one after another.
void StartDrafts(Session& session, int itemID, int count);
/// Shows the draft that is under way once more, such as after a login.
void ResumeDraft(Session& session);
/// Picks the candidate in that slot, which counts from 1.
void PickFromDraft(Session& session, int slot);

}  // namespace StandIn
