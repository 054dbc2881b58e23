#pragma once

#include "ui/screens/UIBase.h"

class Button;
class Label;
class TextInput;

/// Deleting the account: a notice, a phrase to type, and the result.
class DeleteBoxUI : public UIBase {
 public:
  NESTED_ENUM(PageState, int, None, Noti, Check, Success, Failed)

  /// The callback sends the request. The code that receives the answer then calls `OnSuccess` or `OnFailed`.
  static Ref<DeleteBoxUI> Open(Callback<> onAccountDelete);

  void Describe(Fields& f) override;
  bool Shuts() override;

  void OnCancel();
  void OnClickAccountDelete() { onAccountDelete(); }
  void OnClickDeleteSuccess();
  void OnCheckDelete();
  void OnNoti() { OnSetPage(PageState::Noti); }
  void OnCheck() { OnSetPage(PageState::Check); }
  void OnSuccess() { OnSetPage(PageState::Success); }
  void OnFailed() { OnSetPage(PageState::Failed); }
  void OnSetPage(PageState page);
  void SetString();

 private:
  Ref<Object> obj_pageNoti, obj_pageCheck, obj_pageSuccess, obj_pageFailed, obj_pageFailedBtn;
  std::array<Ref<Label>, 13> uILabels;
  Ref<Button> uiCheckBtn;
  Ref<TextInput> input_Check;
  Callback<> onAccountDelete;
  PageState page_ = PageState::None;
};

/// What the box says when the account is to be deleted.
namespace Manage::Utility {
std::string GetWithdrawalComment();
std::string GetWithdrawalText();
}  // namespace Manage::Utility
