#pragma once

#include "standin/User.h"

namespace StandIn {

class Peers;
class Session;

/// The drafts that a user has paid for and not finished. He can't put one off, but he can turn the game off.
struct SelectDrafts {
  struct Draft {
    int itemID = 0;
    /// The first are the picks made so far.
    std::vector<Card> picks, candidates;
    KEPT(itemID, picks, candidates)
  };

  /// The first is under way.
  std::vector<Draft> open;
  KEPT(open)
};

/// How often the user picks; 0 for an item that is no draft.
int PicksOf(int itemID);
/// Begins so many, one after another.
void StartDrafts(Session& session, int itemID, int count);
/// Shows a draft that was broken off, for after a login.
void ResumeDraft(Session& session);
/// `slot` counts from 1.
void PickFromDraft(Session& session, int slot);

}  // namespace StandIn
