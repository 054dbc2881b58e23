/*
 * Translates the numeric options of a design into the enums of the card's PlayerData. The hand and
 * form setters keep the raw option beside the derived values, and an option they don't know
 * changes only the raw one.
 */
#include "crafting/myplayer/MyPlayerBase.h"

#include "cards/tables/TeamListTBL.h"

void MyPlayerCostumeData::Reset() {
  myPlayerCostumeData = {};
  SettingValue(MyCostumeType::HEIGHT, 180);
  SettingValue(MyCostumeType::FORM_ID, 1200001);
}

MyPlayerBase::MyPlayerBase(Ptr<PlayerBase> card) : playerBase(std::move(card)) {
  playerBase->isMyPlayer = true;
  PlayerData& data = playerData();
  data.kind = data.subKind = kMyPlayerKind;
  data.isRetired = 1;
  data.teamNo = data.backNO = -1;
  costumeDataValue.Reset();
  pitchGrowStat.fill({.pitchID = -1});
}

void MyPlayerBase::SetPlayerName(const std::string& name) {
  PlayerData& data = playerData();
  data.nameData = data.fullNameData = data.firstNameData = data.lastNameData = PlayerName(name);
}

void MyPlayerBase::SetPlayerTeam(int teamNo) {
  playerData().teamNo = teamNo;
  // teamID follows teamNo only if the table knows the team; otherwise it keeps its old value.
  if (const auto* team = TeamListTBL::GetDataFromTeamNO(teamNo)) playerData().teamID = team->teamID;
}

void MyPlayerBase::SetPositionHand(int isPitcher, int hand, int handType) {
  using enum PlayerHand;
  position = isPitcher == 1 ? 1 : 2;
  SetPlayerHand(hand);
  SetHandPitch(handType);
  PlayerHand hands = playerBase->batterHand();
  // A pitcher counts as left by his throwing hand, a fielder by his batting side: RTLH is left
  // only for a fielder, LTRH and LTBH only for a pitcher.
  isLeft = position == 1 ? hands == LTRH || hands == LTLH || hands == LTBH : hands == RTLH || hands == LTLH;
}

void MyPlayerBase::SetPlayerHand(int option) {
  using enum PlayerHand;
  constexpr PlayerHand kHands[] = {RTRH, RTLH, RTBH, LTRH, LTLH, LTBH};
  constexpr BatterType kSides[] = {BatterType::RIGHT, BatterType::LEFT, BatterType::SWITCH};
  playerHand_MyPlayerTBL = option;
  if (!HasIndex(kHands, option - 1)) return;
  playerData().hand = kHands[option - 1];
  // Each group of three repeats the batting sides: option 5 has index 4, which gives LTLH, side 1
  // (LEFT) and a left-handed pitcher.
  batterType = kSides[(option - 1) % 3];
  pitcherType = option <= 3 ? PitcherType::RIGHT : PitcherType::LEFT;
}

void MyPlayerBase::SetHandPitch(int handType) {
  constexpr int kForms[] = {11, 12, 13, 21, 22, 23};
  playerForm = handType;
  auto form = std::ranges::find(kForms, handType);
  // The place in kForms becomes the enum value, so 21 gives 3; the order of the table has to match
  // PlayerPitcherHand.
  if (form != std::end(kForms)) playerData().handPitch = PlayerPitcherHand(form - kForms);
}

void MyPlayerBase::SetPlayerMotionPath(int formSubSection, int specialID) {
  playerFormSubSection = formSubSection;
  // Zero or less keeps the special motion that was set before.
  if (specialID > 0) specialMotionID = specialID;
}
