#pragma once

#include "ui/screens/UIBase.h"

class GameModeItemUI;
class Label;
namespace Net {
struct GameModeLobbyInfo;
}

/// One tile for each game mode, such as the season, and buttons for the running events and for a friendly match.
class GameModeSelectUI : public UIBase {
 public:
  NESTED_ENUM(BTN, int, Season, TurnVersus, VersusSimul, VersusAction, Challenge, Homerun, MAX)

  void Describe(Fields& f) override;
  void Init() override;

  void Apply(const Ptr<Net::GameModeLobbyInfo>& info);
  void RefreshClubWarInfo();

  Callback<BTN> onClickAction;

 private:
  void SetEventGroup(const Net::GameModeLobbyInfo& info);
  void OnClickAction(BTN btn) { onClickAction(btn); }
  void OnClickEvent();
  void OnClickFriendlyVersus();

  /// Indexed by `BTN`.
  std::array<Ref<GameModeItemUI>, ToInt(BTN::MAX)> uiGameModeItemList;
  /// Shown while an event runs in any of the modes.
  Ref<Object> go_EventGroup;
  Ref<Label> label_Friend;
};
