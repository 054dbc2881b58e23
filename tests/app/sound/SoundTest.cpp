#include "app/frame/GameSetting.h"
#include "app/sound/SoundGroupTBL.h"
#include "app/sound/SoundListTBL.h"
#include "app/sound/UIBGMManager.h"
#include "engine/scene/World.h"
#include "match/presentation/audio/GameSoundBGM.h"
#include "tests/support/Tables.h"
#include "tests/support/engine/Wav.h"

namespace {

using enum BGMSoundType;

class SoundTest : public testing::Test {
 protected:
  SoundTest() {
    Resources::Override("Sound/Steady.wav", SteadyWav(1));
    GameSetting::fVolume_BGM = GameSetting::fVolume_EFFECT = 1;
    AppSound::Initialize(root);
  }
  ~SoundTest() override {
    AppSound::Destroy();
    World::Inst().Clear();
    GameSetting::fVolume_BGM = 1;
  }

  AudioSource& Slot(std::string_view name) { return *root->Find<AudioSource>(name); }
  static void Pass(float seconds) {
    for (int i = RoundToInt(seconds * 50); i > 0; --i) World::Inst().Advance(0.02f);
  }

  Log::Capture log;
  TableText groups{SoundGroupTBL::Inst(), "1,80\n1,10"};
  TableText sounds{SoundListTBL::Inst(),
                   "1,1,1,Lost,100,1\n2,1,2,Steady,50,1\n3,1,3,Steady,100,1\n4,2,103,Steady,50,2"};
  Ref<Object> root = Object::Create("App");
};

}  // namespace

TEST_F(SoundTest, VolumeIsSettingTimesGroupTimesSound) {
  Match::GameSoundBGM().PlayBGMSound(Main_2, false, 0, 0);
  GameSetting::fVolume_BGM = 0.5f;
  AppSound::ApplySound();
  EXPECT_FLOAT_EQ(Slot("Main_2").volume(), 0.2f);

  AppSound::PlayUISound(UIEffectSound::Ok);
  EXPECT_EQ(Slot("Ok").volume(), 0) << "its group has no row";
  AppSound::PlayUISound(UIEffectSound::Ok, 0.6f, false, 0, 0);
  EXPECT_EQ(Slot("Ok").volume(), 0) << "it is playing and not forced";
  AppSound::PlayUISound(UIEffectSound::Ok, 0.6f, true, 0, 0);
  EXPECT_FLOAT_EQ(Slot("Ok").volume(), 0.3f);
  Pass(1.1f);
  EXPECT_FALSE(Slot("Ok").isPlaying());
}

TEST_F(SoundTest, FadesInOverATimeAndOutAtASpeed) {
  AppSound::PlayBGMSound(Main_3, false, 1, 0.2f);
  Pass(0.5f);
  EXPECT_NEAR(Slot("Main_3").volume(), 0.4f, 0.01f);
  Pass(1);
  EXPECT_FLOAT_EQ(Slot("Main_3").volume(), 0.8f);
  AppSound::StopBGMSound(Main_3, 0.5f);
  Pass(1.5f);
  EXPECT_TRUE(Slot("Main_3").isPlaying());
  Pass(0.2f);
  EXPECT_FALSE(Slot("Main_3").isPlaying());
}

TEST_F(SoundTest, AFadeOutInAMatchTakesTheGivenSeconds) {
  AppSound::PlayBGMSound(Main_3);
  Match::GameSoundBGM().StopBGMSound(Main_3, 0.2f);
  Pass(0.1f);
  EXPECT_TRUE(Slot("Main_3").isPlaying());
  Pass(0.2f);
  EXPECT_FALSE(Slot("Main_3").isPlaying());
}

TEST_F(SoundTest, AMutedTrackStopsWhenItIsFadedOut) {
  AppSound::ApplyBGMVolume(0);
  AppSound::PlayBGMSound(Main_3);
  AppSound::StopBGMSound(Main_3, 0.5f);
  EXPECT_FALSE(Slot("Main_3").isPlaying());
}

TEST_F(SoundTest, AnOldFadeOutDoesNotEndARestartedTrack) {
  AppSound::PlayBGMSound(Main_3);
  AppSound::StopBGMSound(Main_3, 1);
  AppSound::PlayBGMSound(Main_3, true);
  Pass(2);
  EXPECT_TRUE(Slot("Main_3").isPlaying());
}

TEST_F(SoundTest, MenuMusicRotatesPastAMissingTrack) {
  AppSound::Destroy();
  UIBGMManager music;
  music.Initialize(root);
  music.eCurPlayType = Max;
  for (BGMSoundType expected : {Main_2, Main_3, Main_2}) {
    music.PlayRandom();
    Pass(2.5f);
    for (BGMSoundType track : {Main_1, Main_2, Main_3}) EXPECT_EQ(music.IsPlaying(track), track == expected);
  }
  music.SetActive(false);
  music.PlayRandom();
  EXPECT_FALSE(Slot("Main_2").isPlaying() || Slot("Main_3").isPlaying());
}

TEST_F(SoundTest, MusicPlaysAgainAfterATearDown) {
  AppSound::Destroy();
  EXPECT_EQ(root->childCount(), 0);
  AppSound::ApplySound();
  AppSound::PlayRandomBGM();

  AppSound::Initialize(root);
  AppSound::PlayBGMSound(Main_2);
  AppSound::PlayRandomBGM();
  EXPECT_TRUE(Slot("Main_2").isPlaying());
  EXPECT_FALSE(Slot("Main_3").isPlaying());
}

TEST(SoundContent, EverySoundHasARowAndAFile) {
  ASSERT_TRUE(SoundListTBL::Inst().Initialize());
  auto check = [](SoundGroupType group, auto types) {
    types.pop_back();
    for (auto type : types) {
      const SoundData* data = AppSound::GetSound(group, ToInt(type));
      EXPECT_TRUE(data && Resources::Load<AudioClip>("Sound/" + data->filepath)) << NameOf(type);
    }
  };
  check(SoundGroupType::BGM, ValuesOf<BGMSoundType>());
  check(SoundGroupType::Effect, ValuesOf<UIEffectSound>());
}
