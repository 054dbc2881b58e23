#pragma once

#include "modes/versus/records/Rankings.h"
#include "modes/versus/widgets/RankGradeIconUI.h"
#include "ui/screens/UIBase.h"

namespace Unit {
class ScrollViewUI;
}

/// Called with the key and the division that identify a user.
using dgOnUserLineupView = Callback<int, uint8_t>;

/// A row of a ranking: a user, whose lineup opens with a tap, or a class with its range of points.
class VersusRankListItemUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const Versus::UserRankInfo& info, bool isUser);
  void Apply(const VersusUserGroupPointData& grade);

  dgOnUserLineupView onLineupView;

 private:
  void OnClickLineupView();

  Ref<Object> goRank, goClass;
  Ref<Label> label_Rank, label_TeamName, label_Point;
  Ref<Sprite> sprite_RankBG, sprite_User, sprite_NationalFlag, sprite_TeamSymbol;
  RankGradeIconUI uiGrade;
  Versus::UserRankInfo userInfo;
};

/// The users of one ranking, or all the classes.
class VersusHistoryRankListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(Versus::eRankKind kind, const Versus::UserRankList& list);

  dgOnUserLineupView onLineupView;

 private:
  Ref<Label> label_RankTitle, label_NameTitle, label_RecordTitle;
  Ref<Unit::ScrollViewUI> uiList;
};
