/*
 * Connects a player to the model that shows him. `BindModel` stores the model, its animator and
 * the child objects that the other methods use, so it comes before them; `Dress` then loads the
 * parts, and `SetActive` shows the model and hands the player to its behaviours. Positions go
 * through `SetPosition`, which puts him on the floor, while shadows and markers follow his pelvis
 * through `PlaceMarkers`. Most methods do nothing, or return zero, while the object they need is
 * absent.
 */
#include "app/helpers/Debug.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/myplayer/MyPlayerBasicPartsDataTBL.h"
#include "cards/myplayer/MyPlayerCostumePartsDataTBL.h"
#include "cards/tables/PlayerPartsTBL.h"
#include "engine/anim/Animator.h"
#include "engine/physics/Collider.h"
#include "match/actors/Player.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerParts.h"
#include "match/actors/PlayerStateMachineBase.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/physics/Layers.h"

namespace Match {
namespace {

/// Keeps the soles out of the grass.
constexpr float kSoleHeight = 0.005f;
/// The mark of an error stands beside the fielder.
constexpr Vec3 kErrorMarkOffset{-0.7f, 0, 0};

/// The ground under a point; only the mound rises above it.
std::optional<RayHit> FloorUnder(Vec3 point) {
  // The ray runs from far above to far below, so the height of the point itself does not matter.
  return Physics::Raycast({point.x, 100, point.z}, {point.x, -100, point.z}, PhysicsUtil::MakeLayer(SceneLayer::Floor));
}

bool IsShown(const Ref<Object>& object) { return object && object->activeSelf(); }

void Hover(const Ref<Object>& marker, Vec3 feet) {
  // Follows along the ground only; the marker keeps its own height.
  if (IsShown(marker)) marker->SetPosition({feet.x, marker->position().y, feet.z});
}

}  // namespace

bool Player::BindModel(const Ref<Object>& model, Role ePosition, bool isLeft) {
  if (!model || playerRole == Role::TOTAL) return false;
  // Must be set before `FindModelObjects`, which picks the throwing hand and the glove hand by it.
  isLeftHand = isLeft;
  playerObject = model;
  playerRole = ePosition;
  animator = model->Get<Animator>();
  // The model and the role are already stored at this point, so a false result does not mean that
  // nothing has changed.
  if (!animator) return false;
  animator->ClearOverrides();
  parameter = MakePtr<PlayerAnimatorParameterManager>(animator);
  FindModelObjects();
  return true;
}

void Player::FindModelObjects() {
  playerRootDummy = playerObject->FindChild("Root_Dummy");
  playerShadow = playerObject->FindChild("NSShadow");
  playerShadowPJ = playerObject->FindChild("SHProjector");
  playerNameCard = playerObject->FindChild("NameCard");
  pitchBadRoot = playerObject->FindChild("BadSprite");
  defenderBadRoot = playerObject->FindChild("BadSprite2");
  playerLowModel = playerObject->FindChild("low_model");
  if (!playerRootDummy) return;
  // The pelvis serves as both body and footstep, so `GetFootStepPos` returns a point at hip
  // height, not at the soles.
  playerFootStep = playerBody = playerRootDummy->Find("Bip001 Pelvis");
  playerNeck = playerRootDummy->Find("Bip001 Neck");
  playerThrowHand = playerRootDummy->Find(isLeftHand ? "L_Hand_throw" : "R_Hand_throw");
  playerGlove = playerRootDummy->Find(isLeftHand ? "R_Hand_catch" : "L_Hand_catch");
}

void Player::_SetStateMachine() {
  if (!animator) return;
  for (auto* behaviour : animator->GetBehaviours<PlayerStateMachineBase>()) behaviour->Initialize(*this);
}

PlayerStateMachineBase* Player::FindStateMachine(std::string_view hashName) const {
  if (!animator) return nullptr;
  for (auto* behaviour : animator->GetBehaviours<PlayerStateMachineBase>()) {
    if (behaviour->IsEqualHash(hashName)) return behaviour;
  }
  return nullptr;
}

void Player::SetActive(bool bActive) {
  if (!playerObject) return;
  playerObject->SetActive(bActive);
  // Without this, the behaviours would have no player and would move only the model.
  if (bActive) _SetStateMachine();
}

void Player::PlayAnimationState(std::string_view szStateName) {
  animator ? animator->Play(szStateName) : Debug::Log("animator == null");
}

void Player::StopAnimation() { animator ? animator->Stop() : Debug::Log("animator == null"); }

// Returns false for the fielders of a home run contest, who are never seen.
bool Player::Dress(int uniformID) {
  // Parts are loaded once and afterwards only switched to the current role, but a user-created
  // player is dressed anew on each call.
  if (!isLoadParts || isMyPlayer()) {
    if (!bTool && Instance::gameMgr->isHomerun() && !isPitcher() && !isBatter()) {
      parts = nullptr;
      return false;
    }
    if (!bTool)
      uniformID = (isHomeTeam ? Instance::gameMgr->homeTeam : Instance::gameMgr->awayTeam)->teamInfo->uniformID();
    if (!parts) parts = MakePtr<PlayerParts>();
    parts->player = this;
    if (isMyPlayer() && myPlayerBase) {
      PlayerPartsData record = GetPartsData();
      parts->Initialize(uniformID, &record, myPlayerBase->costumeDataValue.GetValue(MyCostumeType::HAIR_COLOR));
    } else {
      parts->Initialize(uniformID);
    }
    isLoadParts = true;
  }
  parts->ActivePlayerRoleParts();
  return true;
}

void Player::DressAhead(const Ref<Object>& model, Role ePosition) {
  // `BindModel` overwrites the role, so it is kept here and put back below. The loaded parts stay,
  // and a later `Dress` can reuse them.
  Role role = playerRole;
  if (BindModel(model, ePosition, IsLeftHandAs(ePosition))) Dress(0);
  playerRole = role;
  // The player is not on the field yet, so he does not keep the model.
  playerObject = playerNameCard = playerBody = playerFootStep = nullptr;
}

PlayerPartsData Player::GetPartsData() const {
  // -1 stands for no part, so slots that are not filled below stay empty.
  PlayerPartsData data{.nPartUID = -1, .nYear = -1, .nTeam = teamNo()};
  data.nAtkEquip.fill(-1);
  data.nDefEquip.fill(-1);
  if (!myPlayerBase) return data;

  using enum MyCostumeType;
  const MyPlayerCostumeData& costume = myPlayerBase->costumeDataValue;
  data.nScaleUID = costume.GetValue(FORM_ID);
  data.nBodyType = costume.GetValue(UNDER_SHIRT);
  data.nPantsType = costume.GetValue(UNDER_STYLE);
  data.nCapType = costume.GetValue(CAP);
  data.nHelmetType = costume.GetValue(HELMET);

  // Indexes of `nAtkEquip` and `nDefEquip`.
  enum { kBeard = 2, kHair = 4, kLeftArm = 6, kRightArm, kFirstHand, kSecondHand, kLeftBat = 19, kRightBat };
  using enum MyPlayerBasicPartsData::TYPE;
  // The face chooses the skin, so that arms and bare hands match it.
  int face = MyPlayerCostumePartsDataTBL::GetSubSectionFromUID(costume.GetValue(FACE));
  auto skin = [&](auto type) { return MyPlayerBasicPartsDataTBL::GetPartUID(type, face); };
  auto gear = [](auto type) { return MyPlayerBasicPartsDataTBL::GetPartUID(type, -1); };
  auto &batting = data.nAtkEquip, &fielding = data.nDefEquip;
  batting[kBeard] = costume.GetValue(BEARD);
  batting[kHair] = costume.GetValue(HAIR);
  batting[kLeftArm] = skin(LEFT_ARM);
  batting[kRightArm] = skin(RIGHT_ARM);
  // The copy is taken here on purpose of the order: beard, hair and arms are shared, while the
  // batting gloves and bats set below must not reach the fielding list.
  fielding = batting;
  batting[kFirstHand] = gear(LEFT_BATTINGGLOVE);
  batting[kSecondHand] = gear(RIGHT_BATTINGGLOVE);
  batting[kLeftBat] = gear(LEFT_BAT);
  batting[kRightBat] = gear(RIGHT_BAT);
  // The first hand is the right one here, whereas the batting list starts with the left. A
  // left-hander throws with his left, so his glove goes on the right and his left hand stays bare.
  fielding[kFirstHand] = isLeftHand ? gear(RIGHT_GLOVE) : skin(RIGHT_HAND);
  fielding[kSecondHand] = isLeftHand ? skin(LEFT_HAND) : gear(LEFT_GLOVE);
  return data;
}

void Player::LoadScaleData(int nScaleID) {
  if (parts) parts->LoadScaleData(nScaleID);
}

void Player::ResetScale() {
  if (parts) parts->ResetScale();
}

void Player::SetPosition(Vec3 position, bool bForce, bool bJump) {
  if (glm::any(glm::isnan(position))) return Log::Warning("Position Error : {0}", "{NaN, NaN, NaN}");
  if (!playerObject) return;
  if (!bJump) {
    // The floor replaces the given height: a point 1.2 above flat ground at 0 ends at 0.005. If
    // the ray hits nothing, the given height stays, but not below the sole height. A jump skips
    // both steps.
    if (auto floor = FloorUnder(position)) position = floor->point;
    position.y = std::max(position.y, kSoleHeight);
  }
  playerObject->SetPosition(position);
  // Only an unforced move sets a new starting place.
  if (!bForce) startPos = position;
}

void Player::ReturnTo(Vec3 place, bool bForce) {
  constexpr float kStep = 0.5f;
  Vec3 before = GetPosition();
  SetPosition(place, bForce);
  // Reads the position again, because `SetPosition` may have changed the height or refused the
  // place.
  Vec3 way = Flat(GetPosition() - before);
  // Only a shift shorter than half a unit is passed on to the animator: 0.3 is, 0.5 is not.
  if (animator && Magnitude(way) < kStep) animator->LeaveBody(way);
}

Vec3 Player::GetPosition() const { return playerObject ? playerObject->position() : Vec3(0); }

Vec3 Player::GetFootStepPos() const { return playerFootStep ? playerFootStep->position() : Vec3(0); }

void Player::LookAt(Vec3 point) {
  // Aims at his own height, so that he turns without tilting up or down.
  if (playerObject) playerObject->LookAt({point.x, GetPosition().y, point.z});
}

void Player::RepositionFootStep(bool bForce) {
  if (!playerFootStep) return;
  // Read before the move, because the pelvis is part of the model and moves along with it.
  Vec3 feet = GetFootStepPos_YZero();
  SetPosition(feet, bForce);
  animator->CenterPelvis();
  PlaceMarkers(feet, true);
}

void Player::UpdateShadow() {
  // The projector follows only during a match and while `isHit` is false; the other markers follow
  // regardless.
  if (playerObject) PlaceMarkers(GetFootStepPos(), Instance::gameMgr && !Instance::gameMgr->gameInfo.isHit);
}

void Player::PlaceMarkers(Vec3 feet, bool withProjector) {
  if (IsShown(playerShadow)) playerShadow->SetPosition(Utility::GetShadowPos(feet));
  if (playerShadowPJ && withProjector) playerShadowPJ->SetPosition(Utility::GetShadowPos(feet));
  Hover(playerNameCard, feet);
  Hover(pitchBadRoot, feet);
  Hover(defenderBadRoot, feet + kErrorMarkOffset);
}

}  // namespace Match
