#pragma once

class ClipPlayer;
struct Clip;

namespace Brackwood::Object {

/// An effect made of an object and all the clip players on and below it, which play, stop and hide as one.
class AnimationObject {
 public:
  AnimationObject(Ref<::Object> root, bool isAutoPlay);

  Ref<::Object> object() const { return root_; }
  const std::vector<Ref<ClipPlayer>>& lstAnim() const { return players_; }
  bool isPlaying() const;
  void SetActive(bool active);

  /// Shows the object and plays every part from its start.
  void Play();
  /// Shows the object and plays this clip on the first part that has it; the clip itself says whether it loops.
  void Play(std::string_view name);
  // Both hide the object.
  void Stop();
  void Stop(std::string_view name);

  /// Whether the first part that has this clip is playing.
  bool IsPlay(std::string_view name) const;
  Ptr<Clip> GetClip(std::string_view name) const;
  Ref<ClipPlayer> GetAnimationWithClip(std::string_view name) const;

 private:
  Ref<::Object> root_;
  std::vector<Ref<ClipPlayer>> players_;
};

}  // namespace Brackwood::Object
