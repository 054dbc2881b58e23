#pragma once

#include "ui/boxes/PopupUI.h"

class Label;
class ScrollView;
class WrapContent;
struct GoodsData;

/// The packages that are bought one after another, within a time.
class ChainGoodsBoxUI : public PopupUI {
 public:
  static void Open();
  /// Acts on a box that is open.
  static void Refresh();
  static bool IsTodayDisable();

  void Describe(Fields& f) override;
  void Init() override;
  /// The next opening asks for a new list.
  void OnClose() override;
  void OnClick_Disable();

  /// The box comes up unasked, so that the user may hide it for today.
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
