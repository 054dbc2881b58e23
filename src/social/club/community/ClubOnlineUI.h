#pragma once

#include "social/club/User.h"
#include "ui/screens/UIBase.h"

class Label;
class WrapContent;

/// The members of the user's club who are online.
class ClubOnlineUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply();
  void OnOnlineRefresh();

 private:
  void Fill(Object& row, int place, int index);

  Ref<Label> label_Count;
  Ref<Object> go_None;
  Ref<WrapContent> rows;
  Club::Users::List online;
};
