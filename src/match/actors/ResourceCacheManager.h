#pragma once

#include "match/actors/EquipMapping.h"

class AnimatorController;
class Material;
class MeshRenderer;
class Texture;
struct Clip;
struct EquipSetEffectData;
struct PlayerPartsData;
struct TeamUniformData;

namespace Match {
class Player;
class Team;
}  // namespace Match

/// Loads in advance what the players' models consist of, and builds the parts of the models from it.
class ResourceCacheManager : public Tracked {
 public:
  using EquipList = std::array<int, 21>;

  /// Queues the loading of everything that the players of the match need. With `bTool`, loads only what every model
  /// needs, and does so at once.
  void Initialize(bool bTool);
  void Initialize_Viewer();
  void Initialize_MyPlayer();
  void Destroy();

  /// The folder of the graphics quality, such as "01_H/".
  static std::string GetOptionEndofWord();

  // Deciding what a match needs.
  void PreLoadTeamResource(Match::Team& team, bool bHome);
  void PreLoadPlayerResource(Match::Team& team, bool bBatter, bool bHome);
  void LoadPlayerResource(Match::Player& player, bool bBatter, bool bHome, bool isSeasonAITeam);
  bool PreLoadUniform(const TeamUniformData* uniform);
  void PreLoadPlayerDefaultParts(bool useUnderShirts, const EquipList& equipList);
  void PreLoadPlayerEquipItemParts(const EquipMapping::Slots& slots);
  void PreLoadBackNumber(int uniformID);
  void PreLoadNameTexture(const TeamUniformData* uniform, std::string_view nameTexture, bool isMyPlayer);
  void PreLoadNameTexture_MyPlayer();
  void PreLoadPlayerSetItemCheck(const EquipMapping::Sets& setList, const Match::Player* player);
  void AddListUseParts(int partsID);
  /// True for the computer's team in a season match, which shows less of its equipment.
  static bool IsSeasonAITeam(bool bHome);

  // Loading.
  void LoadParts();
  void LoadParts_Add(bool useUnderShirts, const EquipList& equipList);
  void LoadParts_PartsID(int partsID);
  void LoadPartsMesh(const PartsItemData& part);
  void LoadPartsMaterial(const PartsItemData& part, int quality);
  void LoadPartsTexture(const PartsItemData& part, int quality);
  Ref<Object> LoadMesh(std::string_view folder, std::string_view name);
  Ptr<Material> LoadMaterial(std::string_view folder, std::string_view name);
  Ptr<Texture> LoadTexture(std::string_view folder, std::string_view name);
  void LoadBackNumber(int uniformID);
  /// `motion` is "folder/controller"; a missing one falls back to the usual motion of `hand`.
  Ptr<AnimatorController> LoadAnimator(const std::string& motion, bool bBatter, int hand = -1);
  void LoadPlayerAnimator(const PlayerPartsData& parts, bool bBatter);
  void LoadAnimator_MyPlayer(bool isSpecial, const std::string& aniID);

  // Looking up; none of these loads.
  Ref<Object> GetMesh(std::string_view name) const;
  Ptr<Texture> GetTexture(std::string_view key) const;
  /// Returns a copy of the material, under the new name if one is given.
  Ptr<Material> GetMaterial(std::string_view name, std::string_view newName = {}) const;
  Ptr<AnimatorController> GetSpecialMotion(std::string_view motion) const;

  // Building a part on the bones of a model. The caller has to add the part to the model.
  Ref<Object> GetPartsObject(Object& goBaseObject, const PartsItemData& part, bool isSet, int hairColor) const;
  Ref<Object> GetPartsObject_MyPlayer(Object& goBaseObject, const PartsItemData& part, int colorUID, bool isSet) const;
  static Ref<Object> ProcessBoneObject(Object& goBaseObject, const MeshRenderer& render);

  /// True if the default part at index `place` is a bare arm that is hidden under long sleeves (`useUnderShirts`).
  static bool IsCovered(bool useUnderShirts, int place) { return useUnderShirts && (place == 6 || place == 7); }

  static constexpr std::string_view kBackNameFolder = "Player/Texture/BackName/";
  static constexpr std::string_view kBackNumberFolder = "Player/Texture/BackNumber/";
  static constexpr std::string_view kNoName = "NONAME", kSetAnim = "SetAnim", kSetAnimEnd = "SetAnimEnd";
  static constexpr std::string_view kEdge = "Eff_SetItem_Edge", kPlasma = "Eff_SetItem_Plasma";
  /// The bare right hand of a left-hander who catches has this part id, plus 1 to 4 for the skin tone.
  static constexpr int kCatcherHand = 30700000;

  std::vector<int> listUseParts;
  bool isTool = false, isViewer = false;

 private:
  static constexpr std::string_view kStartClip = "Player/Common/Eff_SetItem_Ani_01";
  static constexpr std::string_view kEndClip = "Player/Common/Eff_SetItem_Ani_02";

  void LoadForceResource();
  void LoadForceResource_MyPlayer();
  void LoadSetEffect(const EquipSetEffectData& effect);

  Ref<Object> BuildPart(Object& goBaseObject, const PartsItemData& part, bool isSet, int color1, int color2) const;
  void AddSetEffect(MeshRenderer& render, const PartsItemData& part) const;

  // Each key is a name in lower case, because that is how bundles store names.
  std::map<std::string, Ref<Object>> hashMesh;
  std::map<std::string, Ptr<Material>> hashMtrl;
  std::map<std::string, Ptr<Texture>> hashTexture;
  std::map<std::string, Ptr<AnimatorController>> hashSpecialMotion;
  std::map<int, Ptr<const EquipSetEffectData>> setItemEffData;
  Ptr<Clip> setItemEffAnimation, setItemEffAnimation2;
};
