/*
 * Keeps one model, one player and one camera, and changes them as the user makes choices.
 * `Initialize` has to come first: it builds the model, loads the motions, picks the uniform and
 * then creates the player, which the other methods check for. Looks go through `ChangeModel` and
 * the equip methods, which fill in from the current card whatever the caller does not pass. A row
 * of the camera table gives both the camera's place and the motion to play; `Apply3DPosRot` jumps
 * there, and `MoveCam` travels there.
 */
#include "crafting/myplayer/view/MyPlayer3DModelUI.h"

#include "cards/equipment/TeamUniformTBL.h"
#include "cards/myplayer/ChargeFormTBL.h"
#include "cards/myplayer/MyPlayerBasicPartsDataTBL.h"
#include "cards/myplayer/MyPlayerCostumePartsDataTBL.h"
#include "cards/myplayer/MyPlayerPositionFormDataTBL.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "crafting/myplayer/view/MyPlayerCameraDataTBL.h"
#include "engine/anim/Animator.h"
#include "engine/anim/AnimatorController.h"
#include "engine/draw/SceneCamera.h"
#include "engine/scene/FieldList.h"
#include "engine/scene/Time.h"
#include "engine/services/Resources.h"
#include "engine/ui/Input.h"
#include "match/actors/Player.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerParts.h"
#include "match/actors/ResourceCacheManager.h"

TEMPLATE("MyPlayer/3DModelRoot", MyPlayer3DModelUI)

using enum MyCostumeType;
using enum E_PLAYER_POSITION;

namespace {

/// In centimetres: the height of a player whom the user has just begun to create.
constexpr int kUsualHeight = 180;
constexpr float kTravelSeconds = 0.5f, kDegreesPerUnit = 0.5f;
constexpr std::string_view kTravel = "Travel";
/// Directions for the player to face: towards the camera; to the side, so that his hair shows below the cap; and half
/// to the side, for the brim of a cap or the ear that a helmet covers.
constexpr float kFacing = 180, kHairSide = 65, kAside = 38;

/// Where the camera is on its way between two places: it moves on an arc, around the player and not through him.
Vec3 Slerp(Vec3 from, Vec3 to, float t) {
  // The cosine is clamped because rounding can push it slightly past 1, where `acos` gives no
  // number. A vector without length counts as angle 0, which avoids a division by zero.
  float lengths = Magnitude(from) * Magnitude(to);
  float angle = lengths > 0 ? std::acos(std::clamp(glm::dot(from, to) / lengths, -1.f, 1.f)) : 0;
  // For directions that are parallel or opposite, the sine is almost 0 and the division below
  // would fail, so the way is a straight line.
  if (std::sin(angle) < 0.001f) return Lerp(from, to, t);
  Vec3 direction =
      (glm::normalize(from) * std::sin((1 - t) * angle) + glm::normalize(to) * std::sin(t * angle)) / std::sin(angle);
  // Direction and distance are blended separately: halfway between places 2 and 4 units from the
  // centre, the camera is 3 units away.
  return direction * Lerp(Magnitude(from), Magnitude(to), t);
}

E_PLAYER_POSITION RoleAt(int position) { return position == MyPlayerBase::kPitcher ? ePP_P : ePP_BATTER; }

// Gives the view to return to when the list for `type` closes. The comparison with `FACE` and
// `FORM_ID` relies on the order of the enum: a new costume type outside that range would fall back
// to `PLAYERNAME`.
MyCostumeType ViewAfterList(MyCostumeType type) {
  if (type == POSITION || type == POSITION_OPTION) return POSITION;
  if (type == POSITION_SIDE || type == FORM) return POSITION_SIDE;
  return type >= FACE && type <= FORM_ID ? HEIGHT : PLAYERNAME;
}

float YawToShow(MyCostumeType type, bool batsLeft) {
  if (type == HAIR || type == HAIR_COLOR) return kHairSide;
  // The player turns to opposite sides by batting hand: 180 - 38 = 142 degrees if he bats left,
  // otherwise 180 + 38 = 218.
  if (type == HELMET || type == CAP) return kFacing + (batsLeft ? -kAside : kAside);
  return kFacing;
}

}  // namespace

void MyPlayer3DModelUI::Describe(Fields& f) { FIELDS(uiCamera); }

// Looks the card up anew at each call, so that a replaced card is noticed at once. It is
// dereferenced without a check: `myplayer` has to be set before.
MyPlayerBase& MyPlayer3DModelUI::card() const { return *MyPlayerManager::Inst().myplayer; }

void MyPlayer3DModelUI::Initialize(int uniformID, SceneType type) {
  sceneType = type;
  // The order matters: `LoadPlayer` needs the model, the motions and the uniform. As long as no
  // uniform has ever been found, there is no player, which is why so many methods here test
  // `player`.
  if (!goModel) BuildModel();
  LoadMotions();
  ChangeTeam(uniformID);
  if (uniformData) LoadPlayer();
}

void MyPlayer3DModelUI::BuildModel() {
  goModel = Instantiate(UIResc("Player/Common/PlayerCommon").GetObject(), object());
  goModel->GetOrAdd<Animator>()->SetController(
      Resources::Load<AnimatorController>("Animator/MyPlayer/Common/MyPlayerMaking"));
}

/// Loads all motions that the view can show, so that it only has to switch between them later.
void MyPlayer3DModelUI::LoadMotions() {
  MyPlayerManager& manager = MyPlayerManager::Inst();
  manager.Initialize();
  manager.resourceMgr->Initialize_MyPlayer();
  auto load = [&](bool isSpecial, const std::string& path) {
    if (!path.empty()) manager.resourceMgr->LoadAnimator_MyPlayer(isSpecial, path);
  };
  // Forms numbered above 2 are loaded as special motions, the others as common ones. Empty paths
  // are skipped.
  for (const auto& form : MyPlayerPositionFormDataTBL::Rows()) load(form.playerForm > 2, form.subSectionID);
  for (const ChargeFormData* form : ChargeFormTBL::GetSpecialFormData()) {
    load(true, form->formMotionPathR);
    load(true, form->formMotionPathL);
  }
}

void MyPlayer3DModelUI::LoadPlayer() {
  const Ptr<MyPlayerBase>& created = MyPlayerManager::Inst().myplayer;
  // The player is created only once. Later calls hand him the current card, which may have been
  // replaced since.
  if (!player) player = MakePtr<Match::Player>(created, /*bTool=*/true);
  player->SetMyPlayerBase(created);
  if (!player->parts) player->parts = MakePtr<PlayerParts>();
  player->parts->partsMgr = MyPlayerManager::Inst().resourceMgr.get();
  player->playerRole = RoleAt(created->position);
  player->Initialize_MyPlayer(created, goModel, player->playerRole, Costume(FORM_ID), uniformData->nTeamID);
  for (const auto& shadow : {player->playerShadow, player->playerShadowPJ}) {
    if (shadow) shadow->SetActive(false);
  }
  ResetModelRotation();
}

void MyPlayer3DModelUI::SetCamTargetTexture(const Ptr<Texture>& texture) { uiCamera->target = texture; }

void MyPlayer3DModelUI::ResetValue() {
  // With -1 stored, `SetDefaultMotion` no longer takes the next motion for the one already shown,
  // and so plays it even if it is the same.
  fingerID = selectFormSub = selectPoisition = -1;
  if (const auto* row = MyPlayerCameraDataTBL::GetDicByHeight(kUsualHeight, PLAYERNAME)) {
    SetCameraPos(row->pos, row->fov);
  }
}

void MyPlayer3DModelUI::StopAnimation() {
  if (player) player->StopAnimation();
}

void MyPlayer3DModelUI::ApplyModel(const MyPlayerBase& card) {
  Dress(card);
  SetEquipHandByTab(MyPlayerTabType::BASIC);
  Apply3DPosRot(PLAYERNAME, card.costumeDataValue.GetValue(HEIGHT));
}

void MyPlayer3DModelUI::ApplyModel_Grow(const MyPlayerBase& card) {
  Dress(card);
  SetEquipItem(card.position);
}

void MyPlayer3DModelUI::Dress(const MyPlayerBase& card) {
  if (!player) return;
  player->playerRole = RoleAt(card.position);
  // Setting the build (`FORM_ID`) also puts on the uniform, with cap or helmet, undershirt and trousers.
  for (auto type : {FACE, BEARD, HAIR, FORM_ID}) ChangeModel(type, card.costumeDataValue.GetValue(type));
}

void MyPlayer3DModelUI::ChangeModel(MyCostumeType type, int value) {
  // Past this check, `player` and `uniformData` can be dereferenced in all the cases below.
  if (!player || !uniformData) return;
  PlayerParts& parts = *player->parts;
  switch (type) {
    case TEAMNO:
      // `ChangeTeam` only swaps the uniform's data; the player wears it after `EquipUniform`.
      ChangeTeam(value);
      return EquipUniform(Costume(FORM_ID));
    case BACKNO:
      return EquipUniform(Costume(FORM_ID));
    case POSITION_SIDE:
    case FORM:
      return SetEquipItem(card().position);
    case FACE:
      // Hands and arms have to match the face. `SetHandPart` reads the face from the card and not
      // from `value`, so the card should hold the new face before this call.
      SetHandPart();
      [[fallthrough]];
    case BEARD:
      parts.EquipParts_MyPlayer(value);
      return;
    case HAIR:
      // Hair and its colour are applied together: the one just chosen comes from `value`, the
      // other from the card.
      parts.EquipPartsColor_MyPlayer(value, Costume(HAIR_COLOR));
      return;
    case HAIR_COLOR:
      parts.EquipPartsColor_MyPlayer(Costume(HAIR), value);
      return;
    case HELMET:
      return parts.EquipHelmet_MyPlayer(value, *uniformData);
    case CAP:
      return parts.EquipCap_MyPlayer(value, *uniformData);
    case UNDER_SHIRT:
      return parts.EquipBody_MyPlayer(value, *uniformData);
    case UNDER_STYLE:
      return parts.EquipPants_MyPlayer(PlayerParts::IsUseFatMesh(Costume(FORM_ID)), *uniformData, value);
    case HEIGHT:
    case FORM_ID:
      // Here the build comes from `value` and not from the card, for the body's scale as well as
      // for the uniform.
      player->LoadScaleData(value);
      return EquipUniform(value);
    default:
      return;
  }
}

void MyPlayer3DModelUI::ChangeTeam(int uniformID) {
  // If the uniform is unknown, the player keeps the one that he wears.
  if (const auto* uniform = TeamUniformTBL::Find(uniformID)) uniformData = TeamUniformTBL::Keep(uniform);
  MyPlayerManager::Inst().resourceMgr->LoadBackNumber(uniformID);
}

void MyPlayer3DModelUI::EquipUniform(int formID) {
  if (!uniformData) return;
  player->parts->SetTeamEquip_MyPlayer(formID, uniformData.get(), card());
  player->parts->SetEquipRole_MyPlayer();
}

void MyPlayer3DModelUI::SetEquipItem(int position) {
  if (!player) return;
  player->playerRole = RoleAt(position);
  SetEquipHand();
}

void MyPlayer3DModelUI::SetEquipHand() {
  using enum MyPlayerBasicPartsData::TYPE;
  // This has to come before the glove is chosen, which depends on `isLeftHand`.
  player->SetLeftHand_MyPlayer(player->playerRole, card().playerBase);
  SetHandPart();
  SetHeadEquip();
  if (player->isPitcher()) {
    // The glove goes on the hand that does not throw: a left-handed pitcher wears it on the right.
    // For gloves and bats, -1 is passed in place of a face type.
    EquipBasicPart(player->isLeftHand ? RIGHT_GLOVE : LEFT_GLOVE, -1);
  } else {
    for (auto type : {LEFT_BATTINGGLOVE, RIGHT_BATTINGGLOVE, LEFT_BAT, RIGHT_BAT}) EquipBasicPart(type, -1);
  }
  player->parts->ActivePlayerRoleParts_MyPlayer();
}

void MyPlayer3DModelUI::SetHandPart() {
  using enum MyPlayerBasicPartsData::TYPE;
  // Without a face there is no type to look up, so hands and arms stay as they are.
  if (Costume(FACE) < 1) return;
  int faceType = MyPlayerCostumePartsDataTBL::GetSubSectionFromUID(Costume(FACE));
  for (auto type : {LEFT_HAND, RIGHT_HAND, LEFT_ARM, RIGHT_ARM}) EquipBasicPart(type, faceType);
}

void MyPlayer3DModelUI::EquipBasicPart(MyPlayerBasicPartsData::TYPE type, int faceType) {
  player->parts->EquipParts_MyPlayer(MyPlayerBasicPartsDataTBL::GetPartUID(type, faceType));
}

void MyPlayer3DModelUI::SetHeadEquip() {
  if (!uniformData) return;
  // Relies on `playerRole`, which has to be set from the position before.
  if (player->isPitcher()) {
    player->parts->EquipCap_MyPlayer(Costume(CAP), *uniformData);
  } else {
    player->parts->EquipHelmet_MyPlayer(Costume(HELMET), *uniformData);
  }
}

void MyPlayer3DModelUI::SetEquipHandByTab(MyPlayerTabType tab) {
  if (!player) return;
  if (tab == MyPlayerTabType::POSITION) return SetEquipHand();
  SetHandPart();
  SetHeadEquip();
  // Both bats are removed, since `SetEquipHand` equips a batter with the left and the right one.
  for (auto bat : {PlayerEquipParts::batL, PlayerEquipParts::batR}) player->parts->DeleteParts(PartsType::Atk, bat);
  player->parts->ActivePlayerRoleParts_MyPlayer();
}

void MyPlayer3DModelUI::SetAnimationByTab(MyPlayerTabType tab) {
  Apply3DPosRot(tab == MyPlayerTabType::COSTUME    ? HEIGHT
                : tab == MyPlayerTabType::POSITION ? POSITION
                                                   : PLAYERNAME,
                Costume(HEIGHT));
}

void MyPlayer3DModelUI::Apply3DPosRot(MyCostumeType kind, int height) {
  const auto* row = MyPlayerCameraDataTBL::GetDicByHeight(height, kind);
  if (!row) return;
  SetCameraPos(row->pos, row->fov);
  ResetModelRotation();
  SetDefaultMotion(*row);
}

// Stopping `Travel` keeps it from reaching its own `Unblock`, so that call is made here for a
// running move. Without it, the screen would go on refusing touches.
void MyPlayer3DModelUI::SetCameraPos(Vec3 pos, float fov) {
  // A camera move that is still running would pull the camera back.
  if (IsRunning(kTravel)) Unblock();
  Stop(kTravel);
  uiCamera->object().localPosition = pos;
  uiCamera->fieldOfView = fov;
}

void MyPlayer3DModelUI::MoveCam(MyCostumeType type, int height, bool isOpenList) {
  const auto* row = MyPlayerCameraDataTBL::GetDicByHeight(height, isOpenList ? type : ViewAfterList(type));
  // This comes before the angles are compared below, because a new motion turns the player back to
  // the front at once. The turn then starts from there.
  if (row) SetDefaultMotion(*row);
  Stop(kTravel);
  // Each way out of this method either calls `Unblock` or starts `Travel`, which calls it at the
  // end. A new early return has to do the same.
  if (!row || !goModel || !object().activeInHierarchy()) return Unblock();
  float yaw = isOpenList ? YawToShow(type, card().batterType == MyPlayerBase::BatterType::LEFT) : kFacing;
  // `DeltaAngle` compares around the circle: 359.95 and 0 degrees are only 0.05 apart and count as
  // the same.
  bool isTurned = std::abs(DeltaAngle(goModel->localAngles().y, yaw)) < 0.1f;
  if (isTurned && Distance(uiCamera->object().localPosition, row->pos) < 0.001f) return Unblock();
  Start(Travel(row->pos, row->fov, yaw), kTravel);
}

Routine MyPlayer3DModelUI::Travel(Vec3 pos, float fov, float yaw) {
  // The starting values are read once, before the loop. Reading them in each frame would blend
  // from a moving start and distort the speed.
  Quat turn = goModel->localRotation;
  Vec3 from = uiCamera->object().localPosition;
  float fromFov = uiCamera->fieldOfView;
  for (float elapsed = 0; elapsed < kTravelSeconds;) {
    elapsed += Time::delta;
    // The clamp makes the move end exactly at its goal: if 0.48 seconds have passed and a frame
    // adds 0.05, 0.53 / 0.5 = 1.06 becomes 1.
    float t = Clamp01(elapsed / kTravelSeconds);
    uiCamera->object().localPosition = Slerp(from, pos, t);
    uiCamera->fieldOfView = Lerp(fromFov, fov, t);
    goModel->localRotation = Slerp(turn, FromAngles({0, yaw, 0}), t);
    co_await NextFrame{};
  }
  Unblock();
}

void MyPlayer3DModelUI::Unblock() {
  if (setBlockCollider) setBlockCollider(false);
}

void MyPlayer3DModelUI::SetDefaultMotion(const MyPlayerCameraData& row) {
  const MyPlayerBase& created = card();
  // Above `MOTIONIDEL` the player shows the form chosen on his card. Up to it, the form comes from
  // the table, by position and by the types of pitcher and batter.
  bool isOwn = row.motionType > ToInt(MOTIONTYPE::MOTIONIDEL);
  const auto* form = isOwn ? nullptr
                           : MyPlayerPositionFormDataTBL::GetMotionPath(created.position, row.motionType,
                                                                        created.pitcherType, created.batterType);
  if (!isOwn && !form) return;
  int formSub = isOwn ? created.playerFormSubSection : form->subSection;
  // The same form at the same position is already playing, so it is not started again.
  if (formSub == selectFormSub && created.position == selectPoisition) return;
  selectFormSub = formSub, selectPoisition = created.position;
  SetAnimator(isOwn ? created.playerMotionPath : form->subSectionID, MOTIONTYPE{row.motionType});
}

void MyPlayer3DModelUI::SetAnimator(const std::string& path, MOTIONTYPE motionType) {
  if (!player || motionType <= MOTIONTYPE::NONE) return;
  // The table may hold numbers above `PLAYMOTION`; they are reduced to it before the motion is
  // set.
  motionType = std::min(motionType, MOTIONTYPE::PLAYMOTION);
  player->_SetMakingMotion_MyPlayer(*MyPlayerManager::Inst().resourceMgr, path, motionType);
  // An animation state reads the parameters when it begins, so they have to be set before.
  SetBoolParameter();
  // Motions below `PLAYMOTION` share one waiting state. For `PLAYMOTION` itself, pitchers and
  // batters have a state each.
  player->PlayAnimationState(motionType < MOTIONTYPE::PLAYMOTION ? "MyPlayerMaking.IDEL.Wait"
                             : card().isPitcher()                ? "MyPlayerMaking.Pitcher.wait_2"
                                                                 : "MyPlayerMaking.Batter.wait");
  ResetModelRotation();
}

void MyPlayer3DModelUI::SetBoolParameter() {
  PlayerAnimatorParameterManager& parameter = *player->parameter;
  parameter.SetParameterBOOL("IsPtype1", false);
  parameter.SetParameterBOOL("IsGrow", sceneType == SceneType::GROW);
  // Where the player's own motion lacks a clip, the view plays a right-hander's, which `IsLeft` mirrors.
  parameter.SetParameterBOOL("IsLeft", player->isLeftHand);
}

// This also undoes any turn that the user has made with a finger.
void MyPlayer3DModelUI::ResetModelRotation() {
  if (!goModel) return;
  goModel->SetLocalAngles({0, kFacing, 0});
  goModel->localPosition = Vec3(0);
}

void MyPlayer3DModelUI::OnUpdate() {
  for (const Touch& touch : Input::touches()) {
    // Only a touch that begins on the input area takes hold of the player, and only while no other
    // finger has him. A second finger is ignored.
    if (touch.phase == TouchPhase::Began && fingerID < 0 && inputArea && touch.pressed == inputArea) {
      fingerID = touch.id;
    } else if (touch.id == fingerID) {
      // The finger is known by its id, so the drag goes on even outside the area. Moving it by 100
      // units turns the player by 50 degrees.
      if (goModel) goModel->SetLocalAngles({0, goModel->localAngles().y + touch.delta.x * kDegreesPerUnit, 0});
      if (touch.phase == TouchPhase::Ended) fingerID = -1;
    }
  }
}
