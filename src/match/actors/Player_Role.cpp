/*
 * Prepares a player object for a role on the field and later returns it to its waiting state.
 * Initialize binds the model with the handedness of the role, then creates the AI that fits
 * playerRole; Reset relies on that AI and treats defenders and attackers separately. Animator
 * parameters and the AI's action are reset together, so that animation and decisions start from
 * the same state. The stamina functions share one falling threshold, nextShowStamina, which
 * decides when the next warning is due.
 */
#include "cards/PlayerBase.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerManager.h"
#include "match/actors/PlayerParts.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/core/tables/GameRuleTBL.h"
#include "match/fielding/DefenseAI.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"

namespace Match {
namespace {

// Values of the pitcher's `nPitcherThrowType`.
constexpr int kFromTheStretch = 1, kWindUp = 2;

int WholeRule(GameRuleData rule) { return TruncToInt(GameRuleTBL::GetData(rule)); }

bool IsLeftByCard(const PlayerBase& card, E_PLAYER_POSITION role) {
  // Only the pitcher is judged by pitcherHand. All other roles share batterHand, and the flag
  // passed with it tells whether the role fields (true) or bats and runs (false).
  if (role == E_PLAYER_POSITION::ePP_P) return Utility::IsLeftPitch(card.pitcherHand());
  bool bats = role == E_PLAYER_POSITION::ePP_BATTER || Contains(kRunnerRoles, role);
  return Utility::IsLeftHand(!bats, card.batterHand());
}

}  // namespace

bool Player::IsLeftHandAs(Role ePosition) const {
  PlayerHand hand = playerBase->batterHand();
  // A switch hitter stands on the side opposite to the pitcher's throwing arm: against a
  // left-hander the result is false, against a right-hander true. Without a game manager or a
  // pitcher, the card alone decides.
  bool switches = ePosition == Role::ePP_BATTER && (hand == PlayerHand::RTBH || hand == PlayerHand::LTBH);
  Ref<Player> pitcher = switches && Instance::gameMgr ? Instance::gameMgr->defenseTeam->pitcher() : nullptr;
  return pitcher ? !pitcher->playerBase->IsLeftThrowHand(true) : IsLeftByCard(*playerBase, ePosition);
}

void Player::SetLeftHand_MyPlayer(Role ePosition, const Ptr<PlayerBase>& card) {
  // Judges by the card passed in, not by playerBase, and ignores the opposing pitcher. While
  // playerRole is still TOTAL, isLeftHand stays as it was.
  if (card && playerRole != Role::TOTAL) isLeftHand = IsLeftByCard(*card, ePosition);
}

void Player::Initialize(const Ref<Object>& model, Role ePosition, int uniformID) {
  if (!BindModel(model, ePosition, IsLeftHandAs(ePosition))) return;
  if (!bTool) _SetSpecialMotion(isMyPlayer());
  _SetStateMachine();
  if (!bTool) {
    playerStatus->RefreshStatus();
    SetPosition(Utility::GetDugOutPos(isHomeTeam));
  }
  CreateAI();
  if (Ref<PlayerAIAttack> runner = aiAttack()) runner->SetActionStatus(AttackStatus::wait);

  // If dressing fails, the stamina threshold, the left-hand parameter and the shadow are left
  // untouched.
  if (!Dress(uniformID)) return;
  if (!bTool) ResetStaminaWarning();
  // Only a user-created catcher has left-handed motions.
  if (isDefender())
    parameter->SetParameterBOOL(kLeftHandParameter, isLeftHand && (playerRole != Role::ePP_C || isMyPlayer()));
  UpdateShadow();
}

void Player::Initialize(Role ePosition, bool bLeft) {
  // The role has to be set before CreateAI, which reads it to choose the kind of AI.
  playerRole = ePosition;
  isLeftHand = bLeft;
  CreateAI();
  UpdateShadow();
}

void Player::Initialize_MyPlayer(const Ptr<MyPlayerBase>& data, const Ref<Object>& model, Role ePosition,
                                 int CostumeForm, int uniformID) {
  if (!BindModel(model, ePosition, IsLeftByCard(*playerBase, ePosition))) return;
  _SetStateMachine();
  // The parts are built once. Later calls only switch the parts to the current role, so another
  // CostumeForm or uniformID has no effect while isLoadParts is set.
  if (!isLoadParts) {
    if (!parts) parts = MakePtr<PlayerParts>();
    parts->player = this;
    parts->Initialize_MyPlayer(*data, CostumeForm, uniformID);
    isLoadParts = true;
  }
  parts->ActivePlayerRoleParts();
}

void Player::CreateAI() {
  // The replaced AI is kept until the next call, so that references to it stay valid for that
  // long.
  formerAI = std::move(playerAI);
  playerAI = playerRole > Role::ePP_DEF_MAX ? Ptr<PlayerAI>(MakePtr<PlayerAIAttack>()) : MakePtr<DefenseAI>();
  playerAI->Init(*this);
}

Ref<DefenseAI> Player::aiDefense() const { return dynamic_cast<DefenseAI*>(playerAI.get()); }
Ref<PlayerAIAttack> Player::aiAttack() const { return dynamic_cast<PlayerAIAttack*>(playerAI.get()); }

void Player::UpdateFixedStep() {
  if (playerObject && (isUseShadowUpdate || (isPitcher() && !Instance::gameMgr->gameInfo.isHit))) UpdateShadow();
  // The local copy shares ownership, so the AI outlives its own update even if that update
  // replaces playerAI.
  if (Ptr<PlayerAI> ai = playerAI) ai->UpdateFixedStep();
}

void Player::Reset() {
  // ResetDefender uses the defense AI without checking it, so a defender without one must not get
  // there.
  if (isDefender() && !aiDefense()) return;
  if (isDefender()) ResetDefender();
  if (isBatter() || isRunner()) ResetAttacker();
  RepositionFootStep(false);
}

void Player::ResetDefender() {
  aiDefense()->SetAction(DEFENSE_ACTION::eDR_NONE);
  if (!parameter) return;
  if (isPitcher()) {
    // This sets nPitcherThrowType to 0, so it has to come before the throw type is chosen. With
    // one runner on base the type becomes 1, with none 2.
    ResetDefenderParameter();
    bool hasRunners = Instance::gameMgr->playerMgr.runnerMgr->GetBaseRunnerCount() > 0;
    parameter->SetParameterINT(E_PARAMETER_DEFENDER::nPitcherThrowType, hasRunners ? kFromTheStretch : kWindUp);
    parameter->SetParameterTRIGGER(E_DEF_ANIMATOR_TRIGGER::PitcherWait, TriggerGroup::Defender);
  } else if (playerRole == Role::ePP_C) {
    ResetDefenderParameter();
    parameter->DefenderResetAllTRIGGER();
    PlayAnimationState(StatePath::kCatcherWait);
  } else {
    parameter->SetParameterTRIGGER(E_DEF_ANIMATOR_TRIGGER::Wait, TriggerGroup::Defender);
  }
}

void Player::ResetDefenderParameter() {
  using enum E_PARAMETER_DEFENDER;
  if (!parameter) return;
  for (auto number : {nCommonType, nCommonDetailType, nPitcherThrowType}) parameter->SetParameterINT(number, 0);
  for (auto flag :
       {bSituation, bPitcherThrow, bHit, bPitcherDefense, bCatcherCatch, bCatcherCatchCast, bCatcherCatchEnd}) {
    parameter->SetParameterBOOL(flag, false);
  }
}

void Player::ResetAttacker() {
  using enum E_PARAMETER_ATTACKER;
  if (parameter) {
    parameter->SetParameterBOOL(bHRDerby, Instance::gameMgr && Instance::gameMgr->isHomerun());
    for (auto number : {nSwingType, nHitCancelType}) parameter->SetParameterINT(number, 0);
    for (auto flag : {bReady, bSwing, bHit, bBunt, bMoveComplete, bSteal, bOut, bStealReady, bHitCancel, bTagupCancel,
                      bChangeInning}) {
      parameter->SetParameterBOOL(flag, false);
    }
    PlayAnimationState(isBatter() ? StatePath::kBatterWait : StatePath::kRunnerWait);
  }
  if (Ref<PlayerAIAttack> runner = aiAttack()) runner->SetActionStatus(AttackStatus::wait, true);
}

// Skips the warnings for thresholds that the pitcher is already well below.
void Player::ResetStaminaWarning() {
  int section = WholeRule(GameRuleData::StaminaWarningSection);
  // With a first warning at 30 and sections of 10, a pitcher at 15 percent starts at 20: 15 <= 20
  // lowers the threshold once, 15 <= 10 stops the loop. A section of 0 would never end it, hence
  // the check.
  nextShowStamina = WholeRule(GameRuleData::StaminaWarning);
  while (section > 0 && StaminaRate() * 100 <= nextShowStamina - section) nextShowStamina -= section;
}

bool Player::IsShowPitcherStaminaWarning(int& stamina) {
  // Each call reports one threshold at most. At 28 percent with the threshold at 30, stamina
  // becomes 30 and the next warning waits for 20; after a steep drop, the following calls report
  // the remaining thresholds one by one.
  bool isDue = StaminaRate() * 100 <= nextShowStamina;
  stamina = isDue ? nextShowStamina : 0;
  if (isDue) nextShowStamina -= WholeRule(GameRuleData::StaminaWarningSection);
  return isDue;
}

}  // namespace Match
