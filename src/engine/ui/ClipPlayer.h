#pragma once

#include "engine/scene/Fields.h"

struct Clip;

/// Plays one key-frame clip at a time on its object and those below it.
class ClipPlayer : public Component {
 public:
  void Describe(Fields& f) override;

  /// Plays a clip from its start, and shows its first moment at once. Without a name, it plays the last one again, or
  /// the first of `clips` if none has played. False if there is no such clip.
  bool Play(std::string_view name = {});
  /// Plays this clip when those before it have ended.
  void PlayQueued(std::string_view name);
  /// Stops the clip, and leaves the objects as they are at that moment.
  void Stop();
  /// These stop what is playing, and show the clip's first or last moment. The methods that a playing clip calls are
  /// not called.
  void Rewind(std::string_view name = {}) { Pose(name, false); }
  void JumpToEnd(std::string_view name = {}) { Pose(name, true); }
  /// Without a name any clip counts. A clip still counts as playing while the methods at its end are called.
  bool IsPlaying(std::string_view name = {}) const { return playing_ && (name.empty() || name == name_); }
  bool HasClip(std::string_view name) const { return !PathOf(name).empty(); }
  Ptr<Clip> GetClip(std::string_view name) const;
  const std::string& clipName() const { return name_; }
  /// How much of the first clip has played, from 0 to 1; 0 while another one is chosen.
  float firstClipProgress() const;

  /// The paths of the clips. A clip's name is the last part of its path, unless it is given another, as in
  /// "Open=Clip/PopIn".
  std::vector<std::string> clips;
  /// Plays the first clip whenever it is shown.
  bool playOnEnable = true;
  bool realTime = true;
  float speed = 1;
  Event onFinished;

 protected:
  void OnEnable() override;
  void OnDisable() override { Stop(); }
  void OnAnimate() override;

 private:
  std::string_view PathOf(std::string_view name) const;
  bool Select(std::string_view name);
  void Pose(std::string_view name, bool atEnd);
  void Sample(float time);

  Ptr<Clip> clip_;
  std::string name_;
  std::deque<std::string> queue_;
  /// The object that each track of the clip changes.
  std::vector<Ref<Object>> targets_;
  float time_ = 0;
  int nextCue_ = 0, run_ = 0;
  bool playing_ = false;
};
