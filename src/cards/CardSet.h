/*
 * Keeps normal cards and user-created players in two separate stores and answers queries over one
 * or both of them. A query pairs a test from `PlayerBaseList` with one of three helpers at the end
 * of the class: `Normal`, `Created` or `Both`. The helper decides which store is read, the test
 * which cards pass, and an optional roster number with a flag narrows the result further.
 * `Initialize` must run with a count above zero before `isValid` holds.
 */
#pragma once

#include "cards/PlayerBaseList.h"
#include "cards/myplayer/MyPlayerBaseList.h"

/// The player cards of one user; every query gives a new list, normal cards before user-created players.
class CardSet {
 public:
  // Empties both stores and sets the limit. The result is that of `isValid`, so a count of 0, as
  // in `Destroy`, gives false.
  bool Initialize(int count);
  void Destroy() { Initialize(0); }
  // Changes the limit alone; cards already held stay, even if there are now more of them than the
  // limit.
  void ResetInvenCount(int count);
  // Tells whether a limit above zero is set, not whether there are any cards.
  bool isValid() const { return invenCount > 0; }
  // Leaves out user-created players, just as `invenCount` does, so the two numbers can be
  // compared.
  int cardCount() const { return cards.cardCount(); }
  int cardCount_MyPlayer() const { return cards_MyPlayer.cardCount(); }

  // Searches the normal cards first and then the user-created ones; null if neither has the id.
  Ptr<PlayerBase> FindCard(int uniqueID) const;
  // Gives back the card it took out, or null if no card has the id. A user-created player is
  // removed as a whole, but only his `playerBase` is returned.
  Ptr<PlayerBase> RemoveCard(int uniqueID);

  Ptr<PlayerBase> BuildCard(int uniqueID, int playerID, uint8_t enchant, uint8_t rank) {
    return cards.BuildCard(uniqueID, playerID, enchant, rank);
  }
  Ptr<PlayerBase> RemoveCard_Player(int uniqueID) { return cards.RemoveCard(uniqueID); }
  Ptr<PlayerBase> FindCard_Player(int uniqueID) const { return cards.FindCard(uniqueID); }
  // Searches by the player's id, not by the card's unique id, and only among the normal cards.
  Ptr<PlayerBase> FindCard2CardID(int playerID) const { return cards.FindCard2CardID(playerID); }

  // Takes no player id, unlike `BuildCard`, and returns the `MyPlayerBase` rather than the
  // `PlayerBase` in it.
  Ptr<MyPlayerBase> BuildCard_MyPlayer(int uniqueID, uint8_t enchant, uint8_t rank) {
    return cards_MyPlayer.BuildCard_MyPlayer(uniqueID, enchant, rank);
  }
  Ptr<MyPlayerBase> RemoveCard_MyPlayer(int uniqueID) { return cards_MyPlayer.RemoveCard(uniqueID); }
  Ptr<MyPlayerBase> FindCard_MyPlayer(int uniqueID) const { return cards_MyPlayer.FindCard(uniqueID); }
  Ptr<MyPlayerBase> IsUsedForm_MyPlayer(int specialMotionID) const {
    return cards_MyPlayer.IsUsedForm(specialMotionID);
  }
  Ptr<MyPlayerBase> FindCardSlot_MyPlayer(int slotNo) const { return cards_MyPlayer.FindCardFromSlot(slotNo); }

  // The name's ending selects the store: none reads both, `_Player` the normal cards and
  // `_MyPlayer` the user-created ones. A new query should come in all three forms with the same
  // test.
  CardList GetPlayers() const { return Both(Is::IsPlayer); }
  CardList GetBatters() const { return Both(Is::IsBatter); }
  CardList GetPitchers() const { return Both(Is::IsPitcher); }
  CardList GetUsablePlayers() const { return Both(Is::IsUsablePlayer); }
  CardList GetUsableBatters() const { return Both(Is::IsUsableBatter); }
  CardList GetUsablePitchers() const { return Both(Is::IsUsablePitcher); }
  // Without a number, these ask about rosters in general through the test itself.
  CardList GetRosterPlayers() const { return Both(Is::IsRosterPlayer); }
  CardList GetRosterBatters() const { return Both(Is::IsRosterBatter); }
  CardList GetRosterPitchers() const { return Both(Is::IsRosterPitcher); }
  CardList GetNonRosterPlayers() const { return Both(Is::IsNonRostetPlayer); }
  CardList GetNonRosterBatters() const { return Both(Is::IsNonRostetBatter); }
  CardList GetNonRosterPitchers() const { return Both(Is::IsNonRostetPitcher); }
  // With a number, the plain test is combined with that one roster: true keeps the cards in it,
  // false those outside it.
  CardList GetRosterPlayers(int roster) const { return Both(Is::IsPlayer, roster, true); }
  CardList GetRosterBatters(int roster) const { return Both(Is::IsBatter, roster, true); }
  CardList GetRosterPitchers(int roster) const { return Both(Is::IsPitcher, roster, true); }
  // Not the same as the form without a number. A card that is only in roster 2 is listed by
  // `GetNonRosterPlayers(1)`, but not by `GetNonRosterPlayers()`, which wants cards that are in no
  // roster.
  CardList GetNonRosterPlayers(int roster) const { return Both(Is::IsPlayer, roster, false); }
  CardList GetNonRosterBatters(int roster) const { return Both(Is::IsBatter, roster, false); }
  CardList GetNonRosterPitchers(int roster) const { return Both(Is::IsPitcher, roster, false); }

  CardList GetPlayers_Player() const { return Normal(Is::IsPlayer); }
  CardList GetBatters_Player() const { return Normal(Is::IsBatter); }
  CardList GetPitchers_Player() const { return Normal(Is::IsPitcher); }
  CardList GetUsablePlayers_Player() const { return Normal(Is::IsUsablePlayer); }
  CardList GetUsableBatters_Player() const { return Normal(Is::IsUsableBatter); }
  CardList GetUsablePitchers_Player() const { return Normal(Is::IsUsablePitcher); }
  CardList GetRosterPlayers_Player() const { return Normal(Is::IsRosterPlayer); }
  CardList GetRosterBatters_Player() const { return Normal(Is::IsRosterBatter); }
  CardList GetRosterPitchers_Player() const { return Normal(Is::IsRosterPitcher); }
  CardList GetNonRosterPlayers_Player() const { return Normal(Is::IsNonRostetPlayer); }
  CardList GetNonRosterBatters_Player() const { return Normal(Is::IsNonRostetBatter); }
  CardList GetNonRosterPitchers_Player() const { return Normal(Is::IsNonRostetPitcher); }
  CardList GetRosterPlayers_Player(int roster) const { return Normal(Is::IsPlayer, roster, true); }
  CardList GetRosterBatters_Player(int roster) const { return Normal(Is::IsBatter, roster, true); }
  CardList GetRosterPitchers_Player(int roster) const { return Normal(Is::IsPitcher, roster, true); }
  CardList GetNonRosterPlayers_Player(int roster) const { return Normal(Is::IsPlayer, roster, false); }
  CardList GetNonRosterBatters_Player(int roster) const { return Normal(Is::IsBatter, roster, false); }
  CardList GetNonRosterPitchers_Player(int roster) const { return Normal(Is::IsPitcher, roster, false); }

  // These also give a `CardList`, not a list of `MyPlayerBase`, which is what lets `Both` join the
  // results of the two stores.
  CardList GetPlayers_MyPlayer() const { return Created(Is::IsPlayer); }
  CardList GetBatters_MyPlayer() const { return Created(Is::IsBatter); }
  CardList GetPitchers_MyPlayer() const { return Created(Is::IsPitcher); }
  CardList GetUsablePlayers_MyPlayer() const { return Created(Is::IsUsablePlayer); }
  CardList GetUsableBatters_MyPlayer() const { return Created(Is::IsUsableBatter); }
  CardList GetUsablePitchers_MyPlayer() const { return Created(Is::IsUsablePitcher); }
  CardList GetRosterPlayers_MyPlayer() const { return Created(Is::IsRosterPlayer); }
  CardList GetRosterBatters_MyPlayer() const { return Created(Is::IsRosterBatter); }
  CardList GetRosterPitchers_MyPlayer() const { return Created(Is::IsRosterPitcher); }
  CardList GetNonRosterPlayers_MyPlayer() const { return Created(Is::IsNonRostetPlayer); }
  CardList GetNonRosterBatters_MyPlayer() const { return Created(Is::IsNonRostetBatter); }
  CardList GetNonRosterPitchers_MyPlayer() const { return Created(Is::IsNonRostetPitcher); }
  CardList GetRosterPlayers_MyPlayer(int roster) const { return Created(Is::IsPlayer, roster, true); }
  CardList GetRosterBatters_MyPlayer(int roster) const { return Created(Is::IsBatter, roster, true); }
  CardList GetRosterPitchers_MyPlayer(int roster) const { return Created(Is::IsPitcher, roster, true); }
  CardList GetNonRosterPlayers_MyPlayer(int roster) const { return Created(Is::IsPlayer, roster, false); }
  CardList GetNonRosterBatters_MyPlayer(int roster) const { return Created(Is::IsBatter, roster, false); }
  CardList GetNonRosterPitchers_MyPlayer(int roster) const { return Created(Is::IsPitcher, roster, false); }

  PlayerBaseList cards{200};
  MyPlayerBaseList cards_MyPlayer{3};
  /// How many normal cards the user may hold; the server enforces it.
  int invenCount = 0;

 protected:
  using Is = PlayerBaseList;
  using Test = bool (*)(const PlayerBase&);

  // `Roster` is either empty or a roster number and a flag, so one helper passes on both kinds of
  // query. A `Test` is a plain function pointer, so a lambda that captures something can't be
  // used. The helpers are protected because `CardManager` builds its own queries from them.
  template <class... Roster>
  CardList Normal(Test test, Roster... roster) const {
    return cards.GetPlayers(test, roster...);
  }
  template <class... Roster>
  CardList Created(Test test, Roster... roster) const {
    return cards_MyPlayer.GetPlayers(test, roster...);
  }
  // Runs the same query on each store and appends the second result to the first: two normal cards
  // and one user-created player give three entries, with the created one last.
  template <class... Roster>
  CardList Both(Test test, Roster... roster) const {
    CardList list = Normal(test, roster...);
    // The second list is a temporary, so its pointers can be moved out without touching the store.
    std::ranges::move(Created(test, roster...), std::back_inserter(list));
    return list;
  }
};
