#pragma once

#include "economy/items/widgets/ItemUnitUI.h"

class Button;
class MatchResultClubWarToolTipUI;
class Picture;

/// One line of a reward page: what was earned, or "-" for nothing, and what has raised it.
class MatchRewardViewFrameUI : public UIBase {
 public:
  /// Everything that a line shows besides its value, such as the marks for what has raised it: an event, the premium
  /// service or a user-created player. If `premiumValue` or `isMyplayerBuff` is missing, its mark stays as it is.
  struct Line {
    /// Returns the `eventValue` for a rate: 0 for a rate of 1, which raises nothing and gets no mark.
    static double EventOf(double rate) { return rate > 1 ? rate : 0; }

    StringId title;
    Callback<> onClickInfo;
    bool isInfo = false;
    /// The multiplier of a running event; 0 for none.
    double eventValue = 0;
    std::optional<double> premiumValue;
    std::optional<bool> isMyplayerBuff;
  };

  void Describe(Fields& f) override;
  void ApplyItem(const Line& line, const ItemUnit& item);
  void ApplyItem(const Line& line, const std::vector<ItemUnit>& items);
  void ApplyGold(const Line& line, int gold);
  void ApplyPoint(const Line& line, int64_t point);
  /// The whole line hides unless the user's club is at war.
  void ApplyClubWarPoint(const Line& line, int64_t point);

  void SetDefault(const Line& line);
  void SetTitle(const Text& title);
  void SetItemValue(const Text& value);
  /// Names at most `maxCount` items. If more remain, the text `andMore` gets those names and the number of the others.
  void SetItemValueAndCount(StringId andMore, int maxCount, std::span<const ItemUnit> items);
  void SetItemIcon(const ItemUnit& item, Unit::ItemUnitUI::ToolTip* tooltip, const UIResc& rcIcon = {});

 private:
  void SetActiveEvent(double value);
  void SetActivePremiumInfo(double value);
  void OnClickInformation();

  Ref<Label> label_Title, label_Value, label_EventValue;
  Ref<Button> button_Information;
  Ref<Unit::ItemUnitUI> unit_itemIcon;
  Ref<Object> goEvent, goPremiumServiceGroup, go_MyPlayerBuffGroup;
  Ref<Picture> texture_Premium;
  Ref<MatchResultClubWarToolTipUI> uiToolTip;
  Callback<> onClickInformation;
};
