/*
 * Runs the dialog for deleting an account, where the user must type a set phrase to enable the
 * check button. `Open` resets the texts, the input and the page each time, then stores the
 * callback. `OnSetPage` records the current page, and `OnCancel` reads it to decide whether
 * closing just hides the box or leads to the login scene. The two functions at the end build the
 * withdrawal texts.
 */
#include "ui/boxes/DeleteBoxUI.h"

#include "app/frame/AppScene.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/TextInput.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Option/DeleteBoxUI", DeleteBoxUI)

static constexpr StringId kPhrase{991092};

Ref<DeleteBoxUI> DeleteBoxUI::Open(Callback<> onAccountDelete) {
  auto box = MainUI::ActiveUI<DeleteBoxUI>(UI::DeleteBoxUI, "Option/DeleteBoxUI");
  if (!box) return {};
  box->SetString();
  box->input_Check->SetPlaceholder(kPhrase);
  box->input_Check->Set("");
  // Brings the button in line with the input that was just emptied, whatever an earlier use left
  // behind.
  box->OnCheckDelete();
  box->OnNoti();
  box->onAccountDelete = std::move(onAccountDelete);
  return box;
}

void DeleteBoxUI::Describe(Fields& f) {
  FIELDS(obj_pageNoti, obj_pageCheck, obj_pageSuccess, obj_pageFailed, obj_pageFailedBtn, uILabels, uiCheckBtn,
         input_Check);
  METHOD(OnCancel);
  METHOD(OnCheck);
  METHOD(OnCheckDelete);
  METHOD(OnClickAccountDelete);
  METHOD(OnClickDeleteSuccess);
}

// Takes the same way out as the cancel button, so closing the box on the success page still leads
// to the login scene.
bool DeleteBoxUI::Shuts() {
  OnCancel();
  return true;
}

void DeleteBoxUI::OnCancel() {
  // After the deletion there is no account to go back to.
  if (page_ == PageState::Success) return OnClickDeleteSuccess();
  SetActive(false);
}

void DeleteBoxUI::OnClickDeleteSuccess() {
  SetActive(false);
  AppScene::ForceLoad(SceneType::LoginScene);
}

void DeleteBoxUI::OnCheckDelete() {
  // The input must equal the whole phrase, which is the same string that `Open` sets as the
  // placeholder.
  uiCheckBtn->SetEnabled(input_Check->value() == Manage::Utility::GetString(kPhrase));
}

void DeleteBoxUI::OnSetPage(PageState page) {
  // Stored because `OnCancel` depends on it later.
  page_ = page;
  UIUtil::SetActive(obj_pageNoti, page == PageState::Noti);
  UIUtil::SetActive(obj_pageCheck, page == PageState::Check);
  UIUtil::SetActive(obj_pageSuccess, page == PageState::Success);
  UIUtil::SetActive(obj_pageFailed, page == PageState::Failed);
  UIUtil::SetActive(obj_pageFailedBtn, page != PageState::Failed);
}

void DeleteBoxUI::SetString() {
  // Entry i belongs to `uILabels[i]`, so the layout must list at least 13 labels in this order.
  // IDs repeat where several labels share a caption; entry 6 is the phrase to type.
  constexpr std::array kCaptions{991086, 991087, 991088, 991090, 991089, 991091, 991092,
                                 991090, 991089, 991093, 991090, 991094, 991090};
  for (size_t i = 0; i < kCaptions.size(); ++i) UIUtil::SetLabel(uILabels[i], StringId{kCaptions[i]});
}

namespace Manage::Utility {

std::string GetWithdrawalComment() {
  constexpr StringId kWithdrawal{936331};
  return GetString(kWithdrawal);
}

std::string GetWithdrawalText() {
  constexpr StringId kWithinAWeek{936364}, kNotOnceUsed{936365}, kByMinors{936366}, kWithoutConsent{936367},
      kWhatStays{936368}, kInstantGoods{936369}, kGifts{936370}, kAskSupport{936371};
  // Blank lines split the text into three groups, of two, two and four lines; only the first two
  // lines are coloured.
  return Format("{0}\n{1}\n\n{2}\n{3}\n\n{4}\n{5}\n{6}\n{7}", UIColor(149, 210, 255).ToString(kWithinAWeek),
                CustomColor::Color_15.ToString(kNotOnceUsed), GetString(kByMinors), GetString(kWithoutConsent),
                GetString(kWhatStays), GetString(kInstantGoods), GetString(kGifts), GetString(kAskSupport));
}

}  // namespace Manage::Utility
