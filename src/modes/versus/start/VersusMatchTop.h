#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;
struct VersusInfo;

/// The strip above both teams: what a ranked match is played for, or who meets in a friendly one.
class VersusMatchTop : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// With `isNowPoint` the user's current points decide what is at stake, else those before the last match.
  void Initalize(const VersusInfo& vsInfo, bool isNowPoint);
  void SetTitle(const Text& text);

 private:
  void ShowFriendly(const VersusInfo& vsInfo);
  void ShowRanked(const VersusInfo& vsInfo, bool isNowPoint);

  Ref<Label> StartTitle, ModeTitle, DateTitle;
  Ref<Sprite> ModeColor;
  Ref<Object> NormalGroup, FriendGroup;
  // The home side comes first.
  std::vector<Ref<Label>> TeamName;
  std::vector<Ref<Sprite>> Flag;
};
