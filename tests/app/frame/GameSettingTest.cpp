#include "app/frame/AppConfig.h"
#include "app/frame/Config.h"
#include "app/frame/GameSetting.h"
#include "engine/services/Files.h"
#include "engine/services/Preferences.h"

using namespace GameSetting;

namespace {

struct Settings : testing::Test {
  void SetUp() override { Reset(SystemLanguage::English); }
  void TearDown() override {
    Platform::Inst().kind = PlatformKind::Editor;
    Reset(SystemLanguage::English);
    Config::OnDataPath("");
  }
  static void Reset(SystemLanguage device) {
    Preferences::UseMemory();
    Platform::Inst().systemLanguage = device;
    AppConfig::Setting();
    LoadSetting();
  }
};

}  // namespace

TEST_F(Settings, TheFirstRunTakesTheDevicesLanguageForGood) {
  using enum LANGUAGE;
  const std::tuple<SystemLanguage, LANGUAGE, LANGUAGE> cases[] = {{SystemLanguage::Korean, KOR, KOR},
                                                                  {SystemLanguage::Japanese, JPN, JPN},
                                                                  {SystemLanguage::Spanish, SPA, ENG},
                                                                  {SystemLanguage::ChineseSimplified, ENG, ENG},
                                                                  {SystemLanguage::ChineseTraditional, CHI, ENG},
                                                                  {SystemLanguage::Unknown, ENG, ENG}};
  for (auto [device, texts, names] : cases) {
    Reset(device);
    Platform::Inst().systemLanguage = SystemLanguage::English;
    LoadSetting();
    EXPECT_EQ(Language, texts);
    EXPECT_EQ(Name_Language, names);
  }
}

TEST_F(Settings, AStoredLanguageThatDoesNotExistIsReplaced) {
  UpdateSetting(SettingType::Language, 9);
  EXPECT_EQ(Language, LANGUAGE::ENG);
}

TEST_F(Settings, ChangesTakeEffectAndLastToTheNextRun) {
  TemporaryFolder folder;
  Preferences::UseFile(folder / "settings");
  UpdateSetting(SettingType::Volume_EFFECT, 0.3f);
  UpdateSetting(SettingType::Vivrate, false);
  UpdateSetting(SettingType::FrameRate, 30);
  EXPECT_EQ(Platform::Inst().targetFrameRate, 30);

  fVolume_UI = 1, IsVibrate = true;
  Preferences::UseFile(folder / "settings");
  LoadSetting();
  EXPECT_EQ(fVolume_UI, 0.3f);
  int vibrations = Platform::Inst().vibrationCount;
  PlayVibrate();
  UpdateSetting(SettingType::Vivrate, 2);
  PlayVibrate();
  EXPECT_EQ(Platform::Inst().vibrationCount, vibrations + 1);

  UpdateSetting(SettingType::Volume_EFFECT, 1.f);
  UpdateSetting(SettingType::FrameRate, 60);
}

TEST_F(Settings, ThePlatformDecidesMarketAndPatching) {
  using enum BuildMarket;
  const std::tuple<PlatformKind, BuildMarket, BuildMarket, bool> cases[] = {
      {PlatformKind::Editor, None, GooglePlay, false},
      {PlatformKind::Android, GooglePlay, GooglePlay, true},
      {PlatformKind::IPhone, AppStore, AppStore, true}};
  for (auto [kind, build, goods, patches] : cases) {
    Platform::Inst().kind = kind;
    AppConfig::Setting();
    EXPECT_EQ(BuildConfig::buildMarket(), build);
    EXPECT_EQ(AppConfig::goodsMarket(), goods);
    EXPECT_EQ(Config::isPatchMode, patches);
  }
}
