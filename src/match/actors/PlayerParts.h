#pragma once

#include "match/actors/EquipMapping.h"

class Material;
class MeshRenderer;
class MyPlayerBase;
class ResourceCacheManager;
struct TeamUniformData;

namespace Match {
class Player;
}

/// A player's outfits. `total` stands for none of them, and is used for pants, which are kept separately.
GAME_ENUM(PartsType, int, Common, Atk, Def, Catcher, total)

struct EquipPartsData {
  int nPartsUID = 0;
  PlayerEquipParts eParts = PlayerEquipParts::total;
  Ref<Object> goParts;
};

/// Dresses one player's model, and shows the outfit of his role.
class PlayerParts {
 public:
  /// `part` is the record that was made for a user-created player; for others it is found in the table.
  bool Initialize(int nUniformID, const PlayerPartsData* part = nullptr, int hairColor = -1);
  void LoadBiped();
  void LoadScaleData(int nScaleID);
  void ResetScale();
  static bool IsUseFatMesh(int scaleID) { return scaleID % 10 > 2; }

  // Putting on.
  void SetEquipRole(const PlayerPartsData& partsData, int hairColor);
  void SetTeamEquip(const TeamUniformData* uniform, const PlayerPartsData* myPlayerParts);
  void SetUniform(const TeamUniformData& uniform, const PlayerPartsData* myPlayerParts);
  /// Puts on the helmet whose flap faces the pitcher.
  void CheckSwitchParts(const PlayerPartsData* myPlayerParts = nullptr);
  Ref<Object> EquipParts(PartsType list, int partsID, bool guard, int hairColor);
  Ref<Object> EquipParts(PartsType list, int partsID);
  /// Adds a part to the outfit of the player's current role.
  Ref<Object> EquipParts(int partsID);
  bool AddParts(PartsType list, const EquipPartsData& record);

  // Showing.
  void ActivePlayerRoleParts();
  void ActiveParts(PartsType list, PlayerEquipParts slot, bool bActive);
  void ActiveParts(PartsType list, int partsID, bool bActive);
  void ActivePartsRole(PartsType list);
  void ActivePants(bool bEquipGuard);
  void HideBats();
  void ToggleDisplayGoggle();

  // Finding and taking off.
  const EquipPartsData* GetEquipPartsData(PartsType list, PlayerEquipParts slot) const;
  Ref<Object> GetEquipPartsData(int partsID) const;
  void DeleteParts(PartsType list, PlayerEquipParts slot);
  void DeleteParts(int partsID);
  void ResetParts();
  void ResetPants();
  void ResetUniform();
  void ResetTeamParts();

  // The number and the name.
  void AddBackInfoMaterial();
  void SetBackInfo(const TeamUniformData& uniform, bool isMyPlayer);
  void SetBackInfo_MyPlayer(const TeamUniformData& uniform, int backNo);

  // The glow of complete sets of equipment.
  void RegEquipSetPartsList();
  int GetSetID(int partID) const;
  bool IsEnableSetItemEffect() const;
  /// Shows or hides the glow of one part, or of all with -1.
  void ActiveSetItemEffect(int partsID, bool bshow);
  void ActiveSetItemEffectEnd(bool endPlay);
  void SetOffEffectSetting();
  static void SetPartOffEffect(Ref<Object> object, bool bActive);

  // The user-created player on show in the menus; the caller sets `partsMgr` first.
  bool Initialize_MyPlayer(const MyPlayerBase& data, int CostumeForm, int nUniformID);
  void SetTeamEquip_MyPlayer(int scaleUID, const TeamUniformData* uniform, const MyPlayerBase& data);
  void SetUniform_MyPlayer(int scaleUID, const TeamUniformData& uniform, const MyPlayerBase& data);
  void SetEquipRole_MyPlayer();
  void ActivePlayerRoleParts_MyPlayer();
  Ref<Object> EquipParts_MyPlayer(PartsType list, int partsID);
  Ref<Object> EquipParts_MyPlayer(int partsID);
  Ref<Object> EquipPartsColor_MyPlayer(int partsID, int colorUID);
  void EquipCap_MyPlayer(int capType, const TeamUniformData& uniform);
  void EquipHelmet_MyPlayer(int type, const TeamUniformData& uniform);
  void EquipBody_MyPlayer(int bodyType, const TeamUniformData& uniform);
  void EquipPants_MyPlayer(bool bFat, const TeamUniformData& uniform, int pantsType);

  Ref<ResourceCacheManager> partsMgr;
  Ref<Match::Player> player;
  /// The parts of each outfit, by `PartsType`.
  std::array<std::vector<EquipPartsData>, 4> listParts;
  /// The ordinary pants, and those worn with guards.
  std::array<EquipPartsData, 2> pantsObject;
  int EquipGogglePartsID = 0, DefaultGogglePartsID = 0;
  Ref<Object> EquipGoggleObject, DefaultGoggleObject;
  EquipMapping::Sets setList;
  std::vector<EquipPartsData> equipSetPartsList;
  Map<std::string, Ref<Object>> hashBone;
  Ptr<const TeamUniformData> uniformData;
  bool playSetEffect = false, alwaysActive = false;

 private:
  struct BonePose {
    Ref<Object> bone;
    Vec3 position, scale;
  };

  const PlayerBase& card() const;
  bool isDisplayOnly() const;
  /// The row for the player's card in the table of parts; null if there is none.
  const PlayerPartsData* tableRecord() const;
  /// True if the player bats left-handed now; a switch hitter takes the side opposite the pitcher's arm.
  bool BatsLeftNow() const;
  EquipMapping MapEquipment(const PlayerPartsData* record) const;

  void Begin();
  /// Puts on the default parts, and returns the slots in which the player's equipment has replaced them.
  std::vector<PlayerEquipParts> EquipDefaultPartsList(PartsType list, const std::array<int, 21>& defaults,
                                                      const EquipMapping::Slots& equipment, bool longSleeves,
                                                      int hairColor);
  /// Puts on the rest of the player's equipment.
  void EquipPartsList(PartsType list, const EquipMapping::Slots& equipment,
                      const std::vector<PlayerEquipParts>& replaced);
  void FindGoggles();
  void WearHelmet(bool left, bool faceGuard, bool alternative);
  bool IsSetPart(int partsID) const;
  std::optional<PartsType> ListForRole(int partsID) const;
  Ref<Object> Attach(PartsType list, const PartsItemData& part, Ref<Object> object);

  void ShowBatterGear(bool isBatter, bool batsLeft);
  void ShowCatcherHands();
  void FinishRole();

  Ref<MeshRenderer> FindBody() const;
  /// Puts the number on the jersey and returns the material for the name; null if the uniform has no lettering.
  Ptr<Material> SetBackNumber(const TeamUniformData& uniform, int backNo);
  bool isComputerMatch() const;

  /// The bones as they were before `LoadScaleData` changed them.
  std::vector<BonePose> unscaled_;
  /// The batting helmet chosen last.
  int helmetID_ = 0;
};
