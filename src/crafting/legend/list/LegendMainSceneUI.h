#pragma once

#include "crafting/legend/list/LegendFilter.h"
#include "ui/screens/UIBase.h"

class Label;
class ScrollView;
class Toggle;
class WrapContent;
namespace Legend {
enum class CType : int;
}
namespace Unit {
class ScrollFilterUI;
}

/// Lists the legend cards or the top cards that the user can craft. They come out in releases; the list shows those of
/// one release, of one club or of one position.
class LegendMainSceneUI : public UIBase {
 public:
  LegendMainSceneUI();

  void Describe(Fields& f) override;
  void Init() override;

  /// Goes back to the first release.
  void Reset();
  void Apply();

  Callback<int> onClickLegendCard;
  Callback<Legend::CType> onSelectType;

 protected:
  void OnUpdate() override;

 private:
  void SelectType(Legend::CType type);
  void SelectFilter(Legend::FilterType type);
  void SelectEntry(int number);
  void ApplyToggles();
  void ApplyEntries();
  void Fill(Object& cell, int place, int index);

  LegendFilter filter;
  std::vector<const LegendPlayerTBLData*> legends;
  /// The toggles, indexed by `Legend::CType` and `Legend::FilterType`.
  std::vector<Ref<Toggle>> uiTypeToggles, uiFilterToggles;
  Ref<Unit::ScrollFilterUI> uiComboBox;
  Ref<Label> label_Entry, label_EmptyDesc;
  Ref<Object> go_NoticeMark;
  Ref<ScrollView> scroll;
  Ref<WrapContent> grid;
};
