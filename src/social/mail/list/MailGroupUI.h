#pragma once

#include "ui/screens/UIBase.h"

class ADTopFixItem;
class Button;
class ScrollView;
class WrapContent;
struct MailData;

/// The list of mails, with a button that receives many at once and an advert above it.
class MailGroupUI : public UIBase {
 public:
  using MailList = std::vector<Ptr<MailData>>;
  struct Actions {
    /// Called when the last mail of the list comes into view.
    Callback<> list;
    Callback<MailList> receive;
    Callback<int> remove;
    /// Called when the user has watched an advert to the end, and so has earned its reward.
    Callback<> onClickAD;
  };

  void Describe(Fields& f) override;
  void Init() override;

  void Apply(Actions newActions);
  void ApplyAD();
  void Refresh(const MailList& list, bool fromTop);

  void OnRecive5();

 private:
  void Fill(Object& row, int place, int index);

  Ref<Object> label_Empty;
  Ref<Button> btn_AllRecive;
  Ref<ScrollView> scroll;
  Ref<WrapContent> wrapcontent;
  Ref<ADTopFixItem> adBox;
  Actions actions;
  MailList maildatalist;
};
