#pragma once

#include "cards/rosters/LineupData.h"
#include "match/actors/PlayerStatus.h"
#include "match/core/Bases.h"
#include "match/core/skills/SkillCaster.h"
#include "match/records/PlayerRecorder.h"

class Animator;
class DefenseAI;
class MyPlayerBase;
class Object;
class PlayerAI;
class PlayerAIAttack;
class PlayerAnimatorParameterManager;
class PlayerBase;
class PlayerParts;
class PlayerStateMachineBase;
class ResourceCacheManager;
struct PlayerPartsData;

namespace SpecialMotion {
enum class MOTIONTYPE : int;
}

namespace Match {

/// One person on the field: his card, place in the lineup, records and skills, the AI that moves him, and his model.
/// In a simulated game he has no model, and whatever needs one does nothing.
class Player : public Tracked {
 public:
  using Role = E_PLAYER_POSITION;

  /// A player without a card.
  Player() = default;
  /// With `bTool` the player is only shown outside a match, as in a menu: he has no `playerStatus` and no dugout.
  explicit Player(Ptr<PlayerBase> card, bool bTool = false);
  explicit Player(Ptr<MyPlayerBase> created, bool bTool = false);
  Player(const Player&) = delete;
  /// The copy has the same `playerStatus`.
  Ptr<Player> Clone() const;

  void SetPlayerBase(Ptr<PlayerBase> card) { playerBase = std::move(card); }
  void SetMyPlayerBase(Ptr<MyPlayerBase> created);
  void ResetLineupData();
  /// `isSkill` is true for the card's own skill, and false for one that a complete set of teammates (a synergy) adds.
  void AddSkill(int skillID, bool isSkill) { skillCaster.AddSkill(skillID, isSkill); }

  /// Gives the player a model and the AI of his role, and puts him in his dugout. `uniformID` only counts with `bTool`;
  /// in a match he wears his team's uniform.
  void Initialize(const Ref<Object>& model, Role ePosition, int uniformID = 0);
  /// Dresses the player's model in advance, before he comes onto the field.
  void DressAhead(const Ref<Object>& model, Role ePosition);
  /// Gives a player without a model the AI of his role.
  void Initialize(Role ePosition, bool bLeft);
  /// Shows a user-created player in a menu.
  void Initialize_MyPlayer(const Ptr<MyPlayerBase>& data, const Ref<Object>& model, Role ePosition, int CostumeForm,
                           int uniformID);
  void SetLeftHand_MyPlayer(Role ePosition, const Ptr<PlayerBase>& card);
  /// True if the player is left-handed in this role: a batter or runner by his batting, all others by their throwing.
  bool IsLeftHandAs(Role ePosition) const;
  void UpdateFixedStep();
  /// Returns the player to the idle state of his role between pitches.
  void Reset();
  void ResetDefenderParameter();

  // His role.
  bool isPitcher() const { return playerRole == Role::ePP_P; }
  bool isDefender() const { return playerRole >= Role::ePP_P && playerRole <= Role::ePP_DEF_MAX; }
  bool isBatter() const { return playerRole == Role::ePP_BATTER; }
  bool isRunner() const { return playerRole >= Role::ePP_RUNNER_1B && playerRole <= Role::ePP_RUNNER_3B; }
  bool isJudge() const { return playerRole >= Role::ePP_JUDGE_H && playerRole <= Role::ePP_JUDGE_3B; }
  bool isCoach() const { return playerRole == Role::ePP_COACH_1B || playerRole == Role::ePP_COACH_3B; }
  bool IsInFielder() const;
  // The player's AI as a fielder, and as a batter or runner; empty if he has the other kind.
  Ref<DefenseAI> aiDefense() const;
  Ref<PlayerAIAttack> aiAttack() const;

  // His card.
  int playerID() const;
  int uniqueId() const;
  bool isMyPlayer() const;
  MatchId matchId() const { return {isMyPlayer() ? uniqueId() : playerID(), isMyPlayer()}; }
  int teamID() const;
  int teamNo() const;
  int cardKind() const;
  uint8_t playerEnchant() const;
  uint8_t playerRank() const;
  bool isAwaken() const;
  int gameOverall() const;
  int realOverall() const { return playerStatus ? playerStatus->GetRealOverall() : 0; }
  /// The equipment set whose effect is shown on the player, as a list of one id; an empty list if there is none.
  std::vector<int> GetSetEquipIDs() const;
  bool isSetEquipEffect() const { return !GetSetEquipIDs().empty(); }

  /// How much stamina is left, from 0 to 1. Only pitchers get tired.
  float StaminaRate() const;
  void SetStaminaRate(float rate);
  float StaminaValue() const;
  void SetStaminaValue(float value);
  void IncPitchCount(int count);
  /// True once when the pitcher's stamina has fallen to the next threshold; `stamina` is then that threshold, in per
  /// cent.
  bool IsShowPitcherStaminaWarning(int& stamina);

  // His place in the lineup.
  PlayerPosition batterPos() const { return lineupData.batter_pos; }
  PlayerPosition pitcherPos() const { return lineupData.pitcher_pos; }
  int batterIdx() const { return lineupData.batter_idx; }
  int pitcherIdx() const { return lineupData.pitcher_idx; }
  bool isLineupPitcher() const { return lineupData.IsPitcherPosition(); }
  bool isLineupSubPlayer() const { return lineupData.IsSubPosition(); }
  PlayerPosition position() const { return isPitcher() || isLineupPitcher() ? pitcherPos() : batterPos(); }
  int slotIndex() const { return isPitcher() || isLineupPitcher() ? pitcherIdx() : batterIdx(); }

  // His records: of this game, of the season, and both together.
  Ptr<BatterRecord> batterRec() const { return recorder ? recorder->batterRecord : nullptr; }
  Ptr<PitcherRecord> pitcherRec() const { return recorder ? recorder->pitcherRecord : nullptr; }
  Ptr<IRecord> sBatterRec() const { return recorder ? recorder->sBatterRecord() : nullptr; }
  Ptr<IRecord> sPitcherRec() const { return recorder ? recorder->sPitcherRecord() : nullptr; }
  Ptr<TotalRecord> totalRec() const { return recorder ? recorder->totalRecord : nullptr; }
  /// True if the player has not played yet, so that he can still be brought in.
  bool isChangable() const { return recorder && recorder->isChangable; }

  // Where he is.
  /// Moves the player, and puts him on the ground unless `bJump` is true. Also sets `startPos`, unless `bForce` is
  /// true.
  void SetPosition(Vec3 position, bool bForce = false, bool bJump = false);
  /// Moves the player to his place for the next pitch. If that place is only a step away, he is shown taking that step.
  void ReturnTo(Vec3 place, bool bForce = false);
  Vec3 GetPosition() const;
  void LookAt(Vec3 point);
  /// Where the current motion has carried the player's body.
  Vec3 GetFootStepPos() const;
  Vec3 GetFootStepPos_YZero() const { return GetFootStepPos() * Vec3(1, 0, 1); }
  // Moves the model to where the motion has carried the player's body.
  void RepositionFootStep(bool bForce);
  /// Moves the shadows and markers to the player's body.
  void UpdateShadow();

  // His model.
  void SetActive(bool bActive);
  void ClearObject() { SetActive(false); }
  void LoadScaleData(int nScaleID);
  void ResetScale();
  /// The body parts of a user-created player.
  PlayerPartsData GetPartsData() const;
  void PlayAnimationState(std::string_view szStateName);
  void StopAnimation();
  /// The behaviour that belongs to the group of animation states with this name; null if there is none.
  PlayerStateMachineBase* FindStateMachine(std::string_view hashName) const;
  void _SetStateMachine();
  void _SetSpecialMotion(bool isMyPlayer);
  void _SetMakingMotion_MyPlayer(const ResourceCacheManager& cache, std::string_view szMotion,
                                 SpecialMotion::MOTIONTYPE motionType);

  Ptr<PlayerBase> playerBase;
  LineupData lineupData;
  Ptr<MyPlayerBase> myPlayerBase;
  /// Null if `bTool` is true.
  Ptr<PlayerStatus> playerStatus;
  Ptr<PlayerRecorder> recorder;
  SkillCaster skillCaster;
  Ptr<PlayerAI> playerAI;

  Role playerRole = Role::ePP_NONE;
  E_RUN_STATE runState = E_RUN_STATE::None;
  bool isHomeTeam = false;
  /// True if the player throws or bats left-handed in his current role.
  bool isLeftHand = false;
  bool bTool = false;
  int hitParamID = 0;
  /// The next stamina, in per cent, at which a warning is due.
  int nextShowStamina = 0;
  // The move that his AI has planned.
  Vec3 startPos{0}, goalPos{0};
  float reachTime = 0, speed = 0;

  Ref<Object> playerObject, playerLowModel, playerRootDummy;
  Ref<Object> playerFootStep, playerBody, playerNeck, playerThrowHand, playerGlove;
  /// The flat and the projected shadow.
  Ref<Object> playerShadow, playerShadowPJ;
  /// His name plate, and the marks of a bad pitch and of an error.
  Ref<Object> playerNameCard, pitchBadRoot, defenderBadRoot;
  Ref<Animator> animator;
  Ptr<PlayerAnimatorParameterManager> parameter;
  Ptr<PlayerParts> parts;
  bool isLoadParts = false;
  bool isUseShadowUpdate = false;

 private:
  void CreateAI();
  bool BindModel(const Ref<Object>& model, Role ePosition, bool isLeft);
  void FindModelObjects();
  bool Dress(int uniformID);
  void ResetStaminaWarning();
  void ResetDefender();
  void ResetAttacker();
  void PlaceMarkers(Vec3 feet, bool withProjector);

  /// The AI of the player's previous role. It may still be running while it is replaced, so it is kept until the next
  /// change.
  Ptr<PlayerAI> formerAI;
};

}  // namespace Match
