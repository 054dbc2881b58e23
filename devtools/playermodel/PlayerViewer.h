#pragma once

#include "match/actors/Player.h"
#include "match/actors/ResourceCacheManager.h"
#include "match/actors/tables/PlayerPartsTBL.h"

/// Shows one player's model outside a match, below its own object.
class PlayerViewer : public Component {
 public:
  using Role = E_PLAYER_POSITION;

  /// Builds the model anew, in the gear of his own role. An id without a player gives one that is nobody's, of the
  /// usual build. False, with nothing changed, for an unknown uniform.
  bool Initialize(int playerID, int uniformID);
  /// An unknown uniform changes nothing.
  void SetUniform(int uniformID);
  /// Only the gear follows; the player keeps his role.
  void ShowEquipRole(Role position);

  void ChangeParts(int partsID);
  void DeleteParts(int partsID);
  /// The glow of the parts that belong to a set.
  void ShowSetEffects(bool isShown);
  /// Back to his own gear.
  void ResetParts();

  /// Shows that role's gear and motion. `special` is a path like "Common/P_L", or empty for the shared clips.
  void Play(Role position, bool bLeft, const std::string& special);
  /// His own motion in that role, or the usual one of his arm.
  std::string OwnMotion(Role position, bool bLeft) const;
  /// The hand of the last pitching motion.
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
