#pragma once

#include "ui/boxes/PopupUI.h"

class Label;
class ScrollView;
class WrapContent;
struct GoodsData;

/// Sells a chain of packages, which can only be bought one after another and within a certain time.
class ChainGoodsBoxUI : public PopupUI {
 public:
  static void Open();
  /// Redraws the box if it is open.
  static void Refresh();
  static bool IsTodayDisable();

  void Describe(Fields& f) override;
  void Init() override;
  /// Also forgets the packages, because the next opening asks for a new list.
  void OnClose() override;
  void OnClick_Disable();

  /// True if the box opens without being asked for, so that the user can hide it for today.
  static inline bool isCheckTodayDisable = false;

 protected:
  void OnUpdate() override;

 private:
  void Apply();
  void OnClick_Goods(const Ptr<GoodsData>& goods);

  Ref<Label> label_date;
  Ref<ScrollView> sv;
  Ref<WrapContent> grid;
  Ref<Object> button_Disable;
  std::vector<Ptr<GoodsData>> goods_;
};
