/*
 * Builds a player outside a match, dresses him and plays his motions. Initialize must succeed
 * first: it sets the parts and uniform rows, loads what they need, and creates the model and the
 * player on it; most other methods do nothing until then. The gear on show follows currPosition,
 * which may differ from the player's own role. Added parts are recorded, so that ResetParts can
 * take them off again.
 */
#include "devtools/playermodel/PlayerViewer.h"

#include "app/assets/ResourcePathConfig.h"
#include "cards/PlayerFactory.h"
#include "cards/equipment/EquipSetEffectTBL.h"
#include "cards/equipment/TeamUniformTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "engine/anim/Animator.h"
#include "engine/anim/AnimatorController.h"
#include "engine/services/Resources.h"
#include "match/actors/PlayerParts.h"
#include "match/actors/SpecialMotion.h"
#include "ui/screens/UIResc.h"

using enum E_PLAYER_POSITION;

// An unknown uniform returns false before anything has changed, so the player shown earlier stays.
// An unknown player is no failure: he gets a blank card and default parts.
bool PlayerViewer::Initialize(int playerID, int uniformID) {
  // Static because partsData keeps a pointer to it after this call.
  static const PlayerPartsData kNobodys{.nScaleUID = 1200002};
  const PlayerData* playerData = PlayerTBL::Find(playerID);
  const PlayerPartsData* own = playerData ? PlayerPartsTBL::Find(playerData->partsID) : nullptr;
  const TeamUniformData* uniform = TeamUniformTBL::Find(uniformID);
  if (!uniform) return false;
  partsData = own ? own : &kNobodys, uniformData = uniform;
  // The recorded parts belonged to the old model, which is replaced below.
  listChangeEuipItem.clear();

  resourceMgr.Initialize_Viewer();
  for (const auto& gear : {partsData->nAtkEquip, partsData->nDefEquip})
    resourceMgr.PreLoadPlayerDefaultParts(partsData->HasLongSleeves(false), gear);
  // Reads partsData for the name texture, so that pointer is set above.
  PreLoad(*uniform);

  Destroy(model);
  model = Instantiate(UIResc("Player/Common/PlayerCommon").GetObject(), object());
  model->GetOrAdd<Animator>();
  Ptr<PlayerBase> card = playerData ? PlayerFactory::BuildNewCard(playerID)
                                    : MakePtr<PlayerBase>(0, Ptr<const PlayerData>(MakePtr<PlayerData>()));
  player = MakePtr<Match::Player>(card, /*bTool=*/true);
  player->parts = MakePtr<PlayerParts>();
  player->parts->partsMgr = &resourceMgr;
  // The argument also sets currPosition, so that gear and motion start from the role on the card.
  player->Initialize(model, currPosition = card->playerData->isPitcher() ? ePP_P : ePP_BATTER, uniformID);
  // A player with no parts row of his own is dressed here: the default parts first, then the
  // uniform.
  if (!own) {
    player->parts->SetEquipRole(kNobodys, -1);
    player->parts->SetTeamEquip(uniform, nullptr);
  }
  return true;
}

void PlayerViewer::PreLoad(const TeamUniformData& uniform) {
  resourceMgr.PreLoadUniform(&uniform);
  resourceMgr.PreLoadNameTexture(&uniform, partsData->szNameTexture, false);
  resourceMgr.LoadBackNumber(uniform.nTeamID);
  resourceMgr.LoadParts();
}

void PlayerViewer::SetUniform(int uniformID) {
  const TeamUniformData* uniform = TeamUniformTBL::Find(uniformID);
  if (!player || !uniform) return;
  // Stores the new row and loads its textures before SetTeamEquip puts the uniform on.
  PreLoad(*(uniformData = uniform));
  player->parts->SetTeamEquip(uniform, nullptr);
  ShowEquipRole(currPosition);
}

// Lends the player another role while his parts are switched, then gives him back his own. A
// pitcher shown as a catcher has the role ePP_C only during the call, but currPosition keeps it.
void PlayerViewer::ShowEquipRole(Role position) {
  if (!player) return;
  Role own = std::exchange(player->playerRole, currPosition = position);
  player->parts->ActivePlayerRoleParts();
  player->playerRole = own;
}

void PlayerViewer::ChangeParts(int partsID) {
  if (!player) return;
  // Recorded once, however often the part is put on, so that ResetParts removes it once.
  if (!Contains(listChangeEuipItem, partsID)) listChangeEuipItem.push_back(partsID);
  resourceMgr.LoadParts_PartsID(partsID);
  // A part of a set glows here even if the other parts are missing.
  if (const auto* effect = EquipSetEffectTBL::GetData_ItemUID(partsID))
    player->parts->setList[effect->setUID].push_back(partsID);
  // The part is put on for the role on show, not for the player's own role.
  Role own = std::exchange(player->playerRole, currPosition);
  player->parts->EquipParts(partsID);
  player->playerRole = own;
  ShowEquipRole(currPosition);
}

void PlayerViewer::ShowSetEffects(bool isShown) {
  if (!player) return;
  PlayerParts& parts = *player->parts;
  // The list is brought up to date first, and the effects are switched off before those of the
  // listed parts are switched on.
  parts.RegEquipSetPartsList();
  parts.SetOffEffectSetting();
  if (!isShown) return;
  for (const EquipPartsData& part : parts.equipSetPartsList) PlayerParts::SetPartOffEffect(part.goParts, true);
}

void PlayerViewer::DeleteParts(int partsID) {
  if (player) player->parts->DeleteParts(partsID);
  std::erase(listChangeEuipItem, partsID);
}

void PlayerViewer::ResetParts() {
  if (!player) return;
  // The exchange empties the record before the loop, so the parts are removed from a separate
  // list.
  for (int partsID : std::exchange(listChangeEuipItem, {})) player->parts->DeleteParts(partsID);
  player->parts->SetEquipRole(*partsData, -1);
  // Puts the same uniform on again over the restored gear, and shows the gear of the current role.
  SetUniform(uniformData->nTeamID);
}

// The hand is set first, and throwHand later uses the same side. The controller must be in place
// before ReplaceAnimator changes its motions, and the state is played last so that it starts with
// them.
void PlayerViewer::Play(Role position, bool bLeft, const std::string& special) {
  if (!player) return;
  player->isLeftHand = throwsLeft = bLeft;
  ShowEquipRole(position);
  Animator& animator = *player->animator;
  animator.SetController(Resources::Load<AnimatorController>("Animator/PlayerCommon/Viewer/Viewer_Animator"));
  ReplaceAnimator(special, position, bLeft);
  const char* swing = bLeft ? "B_L_wait" : "B_wait";
  const char* state = position == ePP_BATTER ? swing
                      : position == ePP_P    ? "P_throw_1"
                      : position == ePP_C    ? "HD_wait"
                                             : "stand";
  animator.Play(Format("VIEWER.{0}", state));
}

// If no controller is found under that path, the usual motions stay. Roles other than pitcher and
// batter have no special motion here.
void PlayerViewer::ReplaceAnimator(const std::string& special, Role position, bool bLeft) {
  auto motion = Resources::Load<AnimatorController>(ResourcePathConfig::g_PathAnimatorSpecial + special);
  if (motion && position == ePP_P) SpecialMotion::ApplyToPitcher(*motion, *player->animator);
  if (motion && position == ePP_BATTER) SpecialMotion::ApplyToBatter(*motion, *player->animator, bLeft);
}

std::string PlayerViewer::OwnMotion(Role position, bool bLeft) const {
  if (!player) return "";
  if (position == ePP_BATTER) return bLeft ? partsData->szMotion_B_L : partsData->szMotion_B_R;
  // If the other hand is asked for, the player's own delivery does not fit. A right-hander shown
  // as a left-hander gets "Common/P_L".
  if (bLeft != player->playerBase->IsLeftThrowHand(true)) return bLeft ? "Common/P_L" : "";
  // Only a text with "/P" in it counts as a delivery of his own; otherwise the usual one for his
  // kind of pitcher is taken.
  if (HasText(partsData->szMotion_P, "/P")) return partsData->szMotion_P;
  return std::string(SpecialMotion::UsualDelivery(player->playerBase->pitcherHand()));
}

// Uses the side given to the last Play, and needs a model that Initialize has made.
Vec3 PlayerViewer::throwHand() const { return model->Find(throwsLeft ? "L_Hand_throw" : "R_Hand_throw")->position(); }

// True only while the animator is in the state that Play starts for a pitcher, so the two names
// must agree. BallTool throws the ball when this turns false.
bool PlayerViewer::isPitching() const { return player && player->animator->statePath() == "VIEWER.P_throw_1"; }
