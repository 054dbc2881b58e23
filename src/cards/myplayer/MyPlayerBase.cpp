/*
 * Keeps a created player's design, partly in its own fields and partly in the `PlayerData` of his
 * card. The constructor marks the card as a created player's and blanks the design, and `Fill`
 * then applies a chosen one. The order in `Fill` matters, because later steps read what earlier
 * ones have set. Several setters store the raw option in any case, but change the card only if the
 * option is in range.
 */
#include "cards/myplayer/MyPlayerBase.h"

#include "cards/myplayer/ChargeFormTBL.h"
#include "cards/myplayer/MyPlayerPositionFormDataTBL.h"
#include "league/tables/TeamListTBL.h"

namespace {

constexpr int kFormsOfAnArm = 3, kRightForms = 10, kLeftForms = 20, kFirstLeftCode = 50;

}  // namespace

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
  Reset();
}

Ptr<MyPlayerBase> MyPlayerBase::Clone() const {
  // At this point the copy still points to this player's card. The next line replaces it;
  // otherwise, a change to one player would show in the other.
  auto copy = MakePtr<MyPlayerBase>(*this);
  copy->playerBase = playerBase->Clone();
  return copy;
}

void MyPlayerBase::Reset() {
  SetPlayerName("");
  playerData().teamNo = playerData().backNO = -1;
  position = kPitcher, positionOptionFromMyTBL = playerHand_MyPlayerTBL = playerForm = playerFormSubSection = 0;
  tendencyType = 1, specialMotionID = 0, playPoint = 0;
  playerMotionPath.clear(), mirrorMotionPath.clear();
  costumeDataValue.Reset();
  batterType = BatterType::RIGHT, pitcherType = PitcherType::RIGHT, isLeft = false;
  positionGrowStat.fill({});
  pitchGrowStat.fill({.pitchID = -1});
}

void MyPlayerBase::Fill(const MyPlayerDesign& design) {
  SetPlayerName(design.name);
  SetPlayerTeam(design.teamNo);
  playerData().backNO = design.backNO;
  SetPositionHand(design.isPitcher, design.hand, design.handType);
  // Needs `position` and `isLeft`, which the line before has set, to pick the motion.
  SetPlayerMotionPath(design.formSubSection, design.specialMotionID);
  if (design.mainPosition != PlayerPosition::None) playerData().mainPosition = design.mainPosition;
  // Comes last, because the base stats are looked up by position, main position and form, and the
  // pitches by delivery.
  SetTendencyStat(design.tendencyType);
}

void MyPlayerBase::SetPlayerName(const std::string& name) {
  PlayerData& data = playerData();
  data.nameData = data.fullNameData = data.firstNameData = data.lastNameData = PlayerName(name);
}

void MyPlayerBase::SetPlayerTeam(int teamNo) {
  playerData().teamNo = teamNo;
  // Without a team, or with an unknown one, `teamID` keeps its former value.
  const auto* team = teamNo >= 0 ? TeamListTBL::GetDataFromTeamNO(teamNo) : nullptr;
  if (team) playerData().teamID = team->teamID;
}

void MyPlayerBase::SetPlayerPositionOption(int option) {
  using enum PlayerPosition;
  // Options count from 1 within the list for the player's kind: 2 is `RP` for a pitcher, but `C`
  // for a fielder. So `position` has to be set before.
  constexpr PlayerPosition kPitchers[] = {SP, RP, CP}, kFielders[] = {DH, C, FB, SB, TB, SS, LF, CF, RF};
  positionOptionFromMyTBL = option;
  std::span<const PlayerPosition> options = kFielders;
  if (isPitcher()) options = kPitchers;
  if (HasIndex(options, option - 1)) playerData().mainPosition = options[option - 1];
}

void MyPlayerBase::SetPositionHand(int isPitcher, int hand, int handType) {
  SetPosition(isPitcher);
  SetPlayerHand(hand);
  SetHandPitch(handType);
  SetIsLeftHand(isPitcher, playerBase->batterHand());
}

void MyPlayerBase::SetIsLeftHand(int isPitcher, PlayerHand hand) {
  using enum PlayerHand;
  // For a pitcher the throwing arm decides, for a fielder the batting side: `LTRH` is left for a
  // pitcher and right for a fielder. A fielder who bats from both sides counts as right.
  isLeft = isPitcher == 1 ? hand == LTRH || hand == LTLH || hand == LTBH : hand == RTLH || hand == LTLH;
}

void MyPlayerBase::SetPlayerHand(int option) {
  using enum PlayerHand;
  constexpr PlayerHand kHands[] = {RTRH, RTLH, RTBH, LTRH, LTLH, LTBH};
  playerHand_MyPlayerTBL = option;
  if (HasIndex(kHands, option - 1)) playerData().hand = kHands[option - 1];
  SetPlayerHandDirection(option);
}

void MyPlayerBase::SetPlayerHandDirection(int option) {
  constexpr BatterType kSides[] = {BatterType::RIGHT, BatterType::LEFT, BatterType::SWITCH};
  if (option < 1 || option > 6) return;
  // The batting sides repeat every three options: 5 gives index 1, so he bats left, and as it is
  // above 3, he throws left.
  batterType = kSides[(option - 1) % 3];
  pitcherType = option <= 3 ? PitcherType::RIGHT : PitcherType::LEFT;
}

void MyPlayerBase::SetHandPitch(int handType) {
  constexpr int kForms[] = {11, 12, 13, 21, 22, 23};
  playerForm = handType;
  auto form = std::ranges::find(kForms, handType);
  // The place in the list is the enum's value: 22 is at index 4, the same value that
  // `SetPitcherHandType` calculates for the second kind of a left-hander.
  if (form != std::end(kForms)) playerData().handPitch = PlayerPitcherHand(form - kForms);
}

void MyPlayerBase::SetHandType(int subSectionNo) {
  playerForm = isPitcher() ? SetPitcherHandType(subSectionNo) : SetBatterHandType();
}

int MyPlayerBase::SetPitcherHandType(int subSectionNo) {
  // The hundreds are the kind of delivery, and the last two digits tell the arm. 203 is kind 2
  // with the right arm: `handPitch` 1, form 12. 251 is kind 2 with the left arm: `handPitch` 4,
  // form 22.
  int kind = subSectionNo / 100;
  if (kind < 1 || kind > kFormsOfAnArm) return -1;
  bool isRight = subSectionNo % 100 < kFirstLeftCode;
  playerData().handPitch = PlayerPitcherHand(kind - 1 + (isRight ? 0 : kFormsOfAnArm));
  return kind + (isRight ? kRightForms : kLeftForms);
}

int MyPlayerBase::SetBatterHandType() const {
  // Gives 11 or 21 by the throwing arm alone, so the hand has to be set first.
  return 1 + (pitcherType == PitcherType::RIGHT ? kRightForms : kLeftForms);
}

void MyPlayerBase::SetPlayerMotionPath(int formSubSection, int specialID) {
  playerFormSubSection = formSubSection;
  playerMotionPath = MyPlayerPositionFormDataTBL::GetMotionPath(position, formSubSection);
  SetSpecialMotionPath(specialID);
}

void MyPlayerBase::SetSpecialMotionPath(int specialID) {
  // Without a special motion, the ordinary one that `SetPlayerMotionPath` has just stored stays.
  if (specialID < 1) return;
  specialMotionID = specialID;
  playerMotionPath = ChargeFormTBL::GetPathData(specialID, isLeft);
  mirrorMotionPath = ChargeFormTBL::GetPathData(specialID, !isLeft);
}
