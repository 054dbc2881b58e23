#pragma once

#include "cards/tables/PlayerPartsTBL.h"
#include "match/actors/Player.h"
#include "match/actors/ResourceCacheManager.h"

/// Shows the model of a player outside a match, as a child of this object.
class PlayerViewer : public Component {
 public:
  using Role = E_PLAYER_POSITION;

  /// Builds the model, with the equipment for the player's role. An unknown player id gives a model of the usual build
  /// that belongs to nobody. Returns false, and changes nothing, if the uniform is unknown.
  bool Initialize(int playerID, int uniformID);
  /// Changes the uniform, unless it is unknown.
  void SetUniform(int uniformID);
  /// Shows the equipment for another role, without changing the player's own.
  void ShowEquipRole(Role position);

  void ChangeParts(int partsID);
  void DeleteParts(int partsID);
  /// Switches the glow of parts that belong to a set on or off.
  void ShowSetEffects(bool isShown);
  /// Gives the player his own equipment back.
  void ResetParts();

  /// Plays the motion of that role, with its equipment. `special` is a path like "Common/P_L", or empty for the motions
  /// that all players share.
  void Play(Role position, bool bLeft, const std::string& special);
  /// The path of the player's own motion in that role; if he has none, of the usual one for this hand.
  std::string OwnMotion(Role position, bool bLeft) const;
  /// The position of the hand that throws in the last pitching motion.
  Vec3 throwHand() const;
  bool isPitching() const;

  ResourceCacheManager resourceMgr;
  Ref<Object> model;
  Ptr<Match::Player> player;
  const PlayerPartsData* partsData = nullptr;
  const TeamUniformData* uniformData = nullptr;
  Role currPosition = Role::ePP_BATTER;

 private:
  void PreLoad(const TeamUniformData& uniform);
  void ReplaceAnimator(const std::string& special, Role position, bool bLeft);

  std::vector<int> listChangeEuipItem;
  bool throwsLeft = false;
};
