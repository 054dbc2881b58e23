#pragma once

#include "league/tables/StadiumTBL.h"
#include "match/stadium/tables/StadiumLightTBL.h"
#include "match/stadium/tables/StadiumOptionColorTBL.h"

class DirectionalLight;
class Material;
class Texture;
struct StadiumObject;

/// Loads the stadium of a match, dresses it for the two clubs, and lights it: a match begins by day and ends at night.
/// If no stadium could be loaded, the other calls do nothing.
class StadiumManager {
 public:
  /// Queues the loading of the match's stadium; with `bTool`, loads the stadium `devStadiumID` at once, without a
  /// match.
  void Initialize(bool bTool);
  /// Destroys the stadium and its lens flares.
  void Destory();
  void Reset() { Destory(); }

  /// Sets the light for an inning; called at each change of sides.
  void SetInningDayNight(int nInning);
  /// Switches between day and night; a dome is always at night. Unless `isFix`, the light then goes back to the
  /// beginning of the day or of the night.
  void SetDayNightState(StadiumDayNightState eState, bool isFix);
  /// Sets how far the light has gone: by day from full daylight at 0 to sunset at 1, at night from sunset at 0 to full
  /// night at 1.
  void SetDayNight(float fBlend);
  bool isNightState() const { return daynightType == StadiumDayNightState::Night; }

  /// "HAR" for "stadium_HAR".
  std::string GetStadiumName() const;
  /// Returns the index of the first entry of `listBlendColor` whose two names are parts of these; -1 if there is none.
  int FindBlendColorIndex(std::string_view szGo, std::string_view szMtrl) const;

  Ref<Object> stadium;
  Ptr<const StadiumData> stadiumData;
  StadiumDayNightState daynightType = StadiumDayNightState::total;
  float currBlendValue = 0;
  std::vector<BlendColor> listBlendColor;
  int devStadiumID = 300001;

 private:
  static constexpr std::string_view kSkyPart = "WORLD_SKY_BOX";

  /// Loads an asset by its whole path, the first two folders of which are its bundle.
  template <class T>
  static auto Load(std::string_view path);
  static bool isLowQuality() { return GameSetting::gQuality == GameSetting::GrapicQuality::Low; }

  void LoadStadium();
  bool LoadModel(int stadiumID, bool evenIfUnused);
  void LoadSkyResources();
  void LoadLensFlares();
  bool SetStadiumView();
  void IndexParts(Object& parent);
  void SetMaterials(const StadiumObject& option);
  static Ptr<Texture> LoadTexture(std::string_view path);

  void SetFlags();
  void SetDugouts();
  void SetCommercials();
  void SetDisplayBoard();
  void SetPostSeasonDecoration();
  static void Dress(const Ref<Object>& part, const std::string& picture);

  StadiumDayNightState currDayNightState() const;
  void ActiveLensFlare(int nInning);
  void SetSkybox();
  /// How far the whole day has gone, from 0 by day to 1 at full night.
  float calcBlendValue() const { return (currBlendValue + isNightState()) / 2; }
  void BlendPart(const std::string& name, Object& part);
  void SetLightBlend(float blend);

  bool isTool = false;
  Ref<Object> skybox, lensDay, lensNight;
  Ref<DirectionalLight> directionLight;
  std::optional<StadiumLightConfigData> lightConfigData;
  Map<std::string, Ref<Object>> hashStadiumObject;
  /// The sky's three layers from day to sunset, and from sunset to night.
  std::array<std::vector<Ptr<Material>>, 2> listSkyBoxMtrl;
};
