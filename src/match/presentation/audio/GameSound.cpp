#include "match/presentation/audio/GameSound.h"

#include "app/frame/GameSetting.h"
#include "app/sound/ListedSoundManager.h"
#include "app/sound/SoundGroupTBL.h"
#include "engine/draw/Missing.h"

namespace Match {
namespace {

/// Plays the sounds of one group, such as the chants. `ESound` names the sounds; its last member, `Max`, stands for any
/// file that is played by its path.
template <NamedEnum ESound, SoundGroupType group>
class GroupPlayer : public ListedSoundManager<ESound, group> {
 public:
  explicit GroupPlayer(const char* name) {
    this->Initialize(name, {});
    this->Add(ESound::Max, nullptr, 1, false);
  }
  ~GroupPlayer() { this->Destroy(); }

  void ApplySetting(float setting) { this->SetVolume(setting * SoundGroupTBL::GetData(group) * 0.01f); }
  void Restart(ESound type) { this->Play(type, true, 0, 0); }
  void FadeOut(ESound type, float seconds) {
    const auto* slot = this->sounds.Find(type);
    this->Stop(type, slot && slot->audio && seconds > 0 ? slot->audio->volume() / seconds : 0);
  }

  void PlayFile(const std::string& path) {
    Ptr<AudioClip> clip = LoadOrWarn<AudioClip>("sound", path);
    if (!clip) return;
    dicClip.emplace(path, clip);
    this->ApplyClip(ESound::Max, clip);
    Restart(ESound::Max);
  }

 private:
  /// Keeps the files loaded for the rest of the match.
  std::map<std::string, Ptr<AudioClip>> dicClip;
};

using SoundPlayer = GroupPlayer<EffectSoundType, SoundGroupType::Effect>;
using SoundCommentary = GroupPlayer<CommentarySoundType, SoundGroupType::Commentary>;

class SoundCheer : public GroupPlayer<CheerSoundType, SoundGroupType::Cheer> {
 public:
  /// Also loads the chants below `Charge_01`, which have a number in the list of sounds but no name in the code.
  SoundCheer() : GroupPlayer("SoundCheer") {
    for (int key = 1; key < ToInt(CheerSoundType::Charge_01); ++key) AddSound(CheerSoundType(key));
  }

  bool isPlaying() const {
    return std::ranges::any_of(sounds, [this](const auto& entry) { return IsPlaying(entry.first); });
  }
  void FadeOutAll(float seconds) {
    for (const auto& [type, slot] : sounds) FadeOut(type, seconds);
  }
};

}  // namespace

struct GameSound::Players {
  SoundPlayer sndPlayer{"SoundPlayer"};
  SoundCheer sndCheer;
  SoundCommentary sndCommentary{"SoundCommentary"};
};

GameSound::GameSound() = default;
GameSound::~GameSound() = default;

void GameSound::Initialize() {
  players = std::make_unique<Players>();
  ApplyVolumes();
}

void GameSound::Destroy() { players = nullptr; }

void GameSound::PlaySound(EffectSoundType sndType) {
  if (players && GameSetting::fVolume_EFFECT != 0) players->sndPlayer.Restart(sndType);
}

void GameSound::KeepPlaying(EffectSoundType sndType) {
  if (players && GameSetting::fVolume_EFFECT != 0) players->sndPlayer.Play(sndType, false, 0, 0);
}

void GameSound::StopSound(EffectSoundType sndType) {
  if (players) players->sndPlayer.Stop(sndType, 0);
}

void GameSound::PlayCrowd(bool isGoodForHome) {
  using enum EffectSoundType;
  constexpr float kChangeOfMood = 0.6f;
  if (!players) return;
  StopSound(CrowdIdle);
  StopSound(CrowdIdleFullcount);
  players->sndPlayer.FadeOut(isGoodForHome ? CrowdCheerHit_Away : CrowdCheerHit_Home, kChangeOfMood);
  PlaySound(isGoodForHome ? CrowdCheerHit_Home : CrowdCheerHit_Away);
}

void GameSound::PlayCheer(CheerSoundType sndType) {
  if (!players || GameSetting::fVolume_CHEERSONG == 0) return;
  players->sndCheer.Break();
  players->sndCheer.Restart(sndType);
}

void GameSound::PlayCheer(const std::string& cheer) {
  if (!players || GameSetting::fVolume_CHEERSONG == 0) return;
  players->sndCheer.Break();
  players->sndCheer.PlayFile("Sound/" + cheer);
}

void GameSound::StopCheer(float fadeTime) {
  if (players) players->sndCheer.FadeOutAll(fadeTime);
}

bool GameSound::isPlayingCheer() const { return players && players->sndCheer.isPlaying(); }

void GameSound::PlayCommentary(const std::string& fileName) {
  if (players && GameSetting::fVolume_COMMENTARY != 0) players->sndCommentary.PlayFile("Sound/commentary/" + fileName);
}

bool GameSound::isPlayingCommentary() const {
  return players && players->sndCommentary.IsPlaying(CommentarySoundType::Max);
}

void GameSound::Pause() {
  if (!players) return;
  players->sndPlayer.Pause();
  players->sndCheer.Pause();
  players->sndCommentary.Pause();
}

void GameSound::UnPause() {
  if (!players) return;
  players->sndPlayer.UnPause();
  players->sndCheer.UnPause();
  players->sndCommentary.UnPause();
  ApplyVolumes();
}

void GameSound::ApplyVolumes() {
  players->sndPlayer.ApplySetting(GameSetting::fVolume_EFFECT);
  SetCheerVolume();
  SetCommentaryVolume();
}

void GameSound::SetCheerVolume() {
  if (players) players->sndCheer.ApplySetting(GameSetting::fVolume_CHEERSONG);
}

void GameSound::SetCommentaryVolume() {
  if (players) players->sndCommentary.ApplySetting(GameSetting::fVolume_COMMENTARY);
}

}  // namespace Match
