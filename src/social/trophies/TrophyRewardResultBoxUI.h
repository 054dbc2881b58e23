#pragma once

#include "social/trophies/TrophyFace.h"
#include "ui/boxes/PopupUI.h"
#include "ui/screens/UIBase.h"

class GameObjectPool;
class ScrollView;

/// A trophy that has just been won.
class TrophyInfoItemUI : public UIBase {
 public:
  void Describe(Fields& f) override { face.Describe(f); }
  void Apply(int uid) { face.Apply(uid); }

 private:
  TrophyFace face;
};

/// Shows the trophies that the user has just been awarded, in front of everything else.
class TrophyRewardResultBoxUI : public PopupUI {
 public:
  /// Opens the box if `AddTrophyDataForReward` has added any trophies since the last call.
  static void OpenTrophyResultBox();

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void ComeToFront();
  void OnClickTrophyRoom();

  Ref<ScrollView> sv;
  Ref<GameObjectPool> pool;
};
