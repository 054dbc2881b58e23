#pragma once

#include "ui/boxes/PopupUI.h"

class BaseFrameUI;
class GameObjectPool;
class Grid;
class Label;
class NewComebackMissionItemUI;
class ScrollView;
struct MissionNewPlayerData;

/// The missions of the programme for new and returning users, which open one after the other. Each is a step, shown as
/// a card, with the current one in the middle.
class NewComBackMissionUI : public PopupUI {
 public:
  static void Open();
  /// Opens this screen unasked: at the day's first login, or once new users have read the main menu's guide. If no
  /// mission is left, it doesn't open, and the action of `SetEndAction` runs at once.
  static void OpenAfterGuide();
  /// Marks the step whose reward the user has just received.
  static void Refresh();
  /// Sets what runs once, when this screen is next closed.
  static void SetEndAction(Callback<> action) { endAction = std::move(action); }

  void Describe(Fields& f) override;
  void Init() override;
  void OnClose() override;

 protected:
  void OnEnable() override { Start(CountDown()); }
  void OnDestroy() override { endAction = {}; }

 private:
  void Apply();
  void ShowCards();
  void ScrollToCurrent(bool glides);
  void OnClickMove(const MissionNewPlayerData& mission);
  Routine CountDown();

  static inline Callback<> endAction;

  Ref<BaseFrameUI> boxFrameUI;
  Ref<Label> label_ExpireTime;
  Ref<ScrollView> sv;
  Ref<Grid> grid;
  Ref<Object> go_MissionPrefab;
  Ref<GameObjectPool> goPool_Mission;
  std::vector<Ref<NewComebackMissionItemUI>> lst_Mission;
};
