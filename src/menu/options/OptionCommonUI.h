#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "ui/screens/UIBase.h"
#include "ui/text/StringUIs.h"

class OptionSwitch;
namespace Sdk {
struct RemotePush;
struct Result;
}  // namespace Sdk

/// The account, the language, the notifications and the links to the publisher.
class OptionCommonUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;

  void Refresh();
  void SetCashDetailInfo();

  Callback<> LanguageChangeAction, NameLanguageChangeAction, onClickAccountDelete;

 private:
  enum class ModifiedPush { None, All, Game, Notify, Night };

  /// How many of the user's diamonds were paid for, and how many were free.
  struct CashDetailBoxUI {
    void Apply();

    Ref<Object> root;
    Unit::StringUIs stringUIs;
    Ref<Label> label_RealCash, label_FreeCash;
    RECORD_FIELDS(root, stringUIs, label_RealCash, label_FreeCash)
  };

  void SetString();
  void ShowAccount();

  void OnLanguage();
  void OnLanguageChange();
  void OnNameLanguageChange();
  void OnLogin();
  void OnCsCodeCopy();
  void Oninquire();
  void OnPrivacy();
  void OnCommunity();
  void OnVasp();
  void OnLicense();
  void OnDelete();
  void OnCashDetail();
  void OnCloseCashDetail();

  // Notifications.
  void InitPush();
  void OnGetRemotePush(const Sdk::Result& result, const Sdk::RemotePush&);
  void OnPushAll();
  void OnPushNotify();
  void OnPushNightNotice();
  void OnPushGame();
  void OnClickPushBoxOK(int flags);
  /// False while the platform is under maintenance; then tells the user so and puts the switches back.
  bool MayChangePush();
  /// Shows the notification settings, and sends them to the platform. After a change, the game server gets them, too.
  void UpdatePush(ModifiedPush modifiedPushType = ModifiedPush::None);
  void ShowPush();
  void ShowConsent(ModifiedPush modifiedPushType) const;

  std::array<Ref<Label>, 27> label;
  Ref<Label> label_version, label_license;
  Ref<OptionSwitch> Toggle_All, Toggle_Notify, Toggle_NightNotify;
  Ref<Object> group_All, group_Night, FirstLogin, vaspgroup, obj_Delete, obj_License;
  Ref<Object> Btn_Language, Btn_privacy, toggle_facebook, toggle_google;
  CashDetailBoxUI uiCashDetail;
};
