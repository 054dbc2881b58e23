/*
 * Plays generated sounds through an audio source, first without a device, where advancing the
 * world by hand moves the playback on, then through SDL_mixer, where the mixed samples are read
 * back. The fixture puts a clip of its own into the store and gives it to the source. At the end
 * it clears the world before it closes the device and resets the time scale, which is shared.
 */
#include <SDL_mixer.h>

#include <atomic>

#include "engine/scene/World.h"
#include "engine/services/AudioSource.h"
#include "engine/services/FolderStore.h"
#include "tests/support/engine/LoopbackServer.h"
#include "tests/support/engine/Wav.h"

namespace {

class Audio : public testing::Test {
 protected:
  Audio() { source->clip = Clip(SteadyWav(1)); }
  ~Audio() override {
    World::Inst().Clear();
    AudioSource::CloseDevice();
    Time::scale = 1;
  }

  Ptr<AudioClip> Clip(std::string bytes) {
    store.Override("clip.wav", std::move(bytes));
    return store.Load<AudioClip>("clip");
  }
  bool PlaysAfter(float seconds) {
    // Rounding keeps 0.4 * 10 at four steps despite float error; 0 seconds runs no step and just
    // asks.
    for (int i = RoundToInt(seconds * 10); i > 0; --i) World::Inst().Advance(0.1f);
    return source->isPlaying();
  }

  FolderStore store{std::vector<std::string>()};
  Ref<AudioSource> source = Object::Create("Sound")->Add<AudioSource>();
};

}  // namespace

TEST_F(Audio, KeepsTimeWithoutADeviceEvenWhileTheGameIsPaused) {
  Time::scale = 0;
  // The sound starts after 0.5 s and lasts 1 s, so it ends at 1.5 s. The 2 s of the pause do not
  // count: 1.4 s still plays, 1.6 s does not.
  source->Play(0.5f);
  EXPECT_TRUE(PlaysAfter(0));
  EXPECT_TRUE(PlaysAfter(1));
  source->Pause();
  EXPECT_FALSE(PlaysAfter(2));
  source->UnPause();
  EXPECT_TRUE(PlaysAfter(0.4f));
  EXPECT_FALSE(PlaysAfter(0.2f));

  source->loop = true;
  source->Play();
  EXPECT_TRUE(PlaysAfter(3));
  source->object().SetActive(false);
  EXPECT_FALSE(source->isPlaying());
}

TEST_F(Audio, ReachesTheMixerAtItsVolumeUntilItIsDestroyed) {
  setenv("SDL_AUDIODRIVER", "dummy", 1);
  ASSERT_TRUE(AudioSource::OpenDevice());
  // The mixer calls back on its own thread and takes a plain function pointer, so the level must
  // be atomic and static, not captured.
  static std::atomic<int> level;
  Mix_SetPostMix([](void*, Uint8* mixed, int) { level = *reinterpret_cast<int16_t*>(mixed); }, nullptr);

  source->loop = true;
  source->SetVolume(0.5f);
  source->Play();
  // Full volume gives about 8000, so half gives 4000. The mixer runs in real time, hence the
  // waiting.
  EXPECT_TRUE(Eventually([] { return std::abs(level - 4000) < 400; })) << level;
  source->SetVolume(1);
  EXPECT_TRUE(Eventually([] { return std::abs(level - 8000) < 800; })) << level;
  Destroy(Ref<Object>(source->object()));
  EXPECT_TRUE(Eventually([] { return level == 0; }));
}

TEST_F(Audio, ADamagedSoundIsLoggedAndEmpty) {
  Log::Capture log;
  for (std::string bad : {std::string(), SteadyWav(1).substr(0, 30), SteadyWav(1, 0, 3)}) EXPECT_FALSE(Clip(bad));
  EXPECT_THAT(log.errors, testing::AllOf(testing::SizeIs(3), testing::Each(testing::HasSubstr("clip.wav"))));
}
