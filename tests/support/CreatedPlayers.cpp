/*
 * Writes two grown players directly into a user's data and lineup. FieldCreatedPlayers loads the
 * tables and makes sure of a team before it calls Make, which copies the team number and gets the
 * looks from those tables. Make stores each player under a new unique ID, and the lineup refers to
 * them by that ID.
 */
#include "tests/support/CreatedPlayers.h"

#include "cards/StatUnit.h"
#include "cards/myplayer/MyPlayerCostumePartsDataTBL.h"
#include "standin/User.h"
#include "standin/myplayer/MyPlayers.h"
#include "tests/support/Tables.h"

MyPlayerCostumeData LooksOfHisOwn() {
  using enum MyCostumeType;
  auto choice = [](int kind, int index) {
    return MyPlayerCostumePartsDataTBL::GetDataIndex(kind, index)->subSectionUID;
  };
  MyPlayerCostumeData looks;
  looks.Reset();
  looks.SettingValue(FACE, choice(1, 1));
  // The beard is looked up by face as well, so this has to be the same choice as for FACE above.
  looks.SettingValue(BEARD, MyPlayerCostumePartsDataTBL::GetDataIndex(2, choice(1, 1), 3)->subSectionUID);
  looks.SettingValue(HAIR, choice(3, 4));
  looks.SettingValue(HAIR_COLOR, choice(4, 3));
  looks.SettingValue(UNDER_SHIRT, 2);
  looks.SettingValue(UNDER_STYLE, 1);
  looks.SettingValue(HELMET, 2);
  looks.SettingValue(CAP, 1);
  looks.SettingValue(FORM_ID, 1300003);
  return looks;
}

// Fills in what both players share and overwrites those fields in its own copy; the name, slot,
// position and form come from the caller.
static int Make(StandIn::User& user, StandIn::CreatedPlayer player) {
  constexpr int kGrown = 25;
  player.uniqueID = user.NewUniqueID();
  player.teamNo = user.teamNo;
  player.hand = 5;
  player.handType = 21;
  player.tendency = 2;
  player.playStyle = 1;
  player.looks = LooksOfHisOwn().myPlayerCostumeData;
  // Has to run before the loops below, so that their growth values are the ones that remain.
  player.SetBeginnings();
  for (int stat = 0; stat < kStatCount; ++stat) {
    // A pitcher's stats grow separately for each pitch.
    if (!StatUnit::IsPitchingStat(PlayerAddStat(stat))) player.stats[stat] = kGrown;
  }
  for (auto& pitch : player.pitches) {
    // Pitch entries of type 0 are left as they are.
    if (pitch.type > 0) pitch.grown.fill(kGrown);
  }
  // Opens all slots, since the players are stored without going through any step that would open
  // theirs.
  user.Of<StandIn::MyPlayers>().openSlots = StandIn::MyPlayers::kSlots;
  user.Of<StandIn::MyPlayers>().players[player.uniqueID] = player;
  return player.uniqueID;
}

CreatedPlayers FieldCreatedPlayers(StandIn::User& user, int pitchingSlot) {
  using enum PlayerPosition;
  LoadTables();
  if (!user.hasTeam()) user.CreateTeam("Sluggers", 1, 2);
  // Braced initializers run in order, so the pitcher gets his unique ID before the shortstop.
  CreatedPlayers made{.pitcher = Make(user, {.slotNo = 1,
                                             .name = "Lefty",
                                             .backNO = 17,
                                             .isPitcher = true,
                                             .mainPosition = ToInt(SP),
                                             .formSubSection = 151,
                                             .motionUID = 101}),
                      .shortstop = Make(user, {.slotNo = 2,
                                               .name = "Shorty",
                                               .backNO = 6,
                                               .isPitcher = false,
                                               .mainPosition = ToInt(SS),
                                               .formSubSection = 402,
                                               .motionUID = 201})};
  for (StandIn::LineupPlace& place : user.lineup) {
    // Only the starter's place with this index changes, while every shortstop place does. If no
    // place has the index, the pitcher exists but is in no roster.
    if (place.position == ToInt(SP) && place.index == pitchingSlot) place.uniqueID = made.pitcher;
    if (place.position == ToInt(SS)) place.uniqueID = made.shortstop;
  }
  return made;
}
