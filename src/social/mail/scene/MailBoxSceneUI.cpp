#include "social/mail/scene/MailBoxSceneUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemManager.h"

TEMPLATE("MailBox/MailBoxSceneUI", MailBoxSceneUI)

std::string MailBoxSceneUI::GetCountString(int count) {
  constexpr int kMostShown = 9999;
  if (count < 1) return "";
  return count > kMostShown ? Format("({0}+)", kMostShown) : Format("({0})", count);
}

void MailBoxSceneUI::Describe(Fields& f) {
  HostSceneUI::Describe(f);
  FIELDS(label, toggle);
  f("OnMail", this, [this] { OnTap(Tab::Mail); });
  f("OnInven", this, [this] { OnTap(Tab::Inventory); });
  f("OnExchange", this, [this] { OnTap(Tab::Exchange); });
}

void MailBoxSceneUI::Init() {
  HostSceneUI::Init();
  SetTapTitle(Tab::Mail, 0);
  ShowItemCount();
  SetTapTitle(Tab::Exchange, 0);
}

void MailBoxSceneUI::SetTapTitle(Tab tab, int count) {
  constexpr std::array kTitles{981009, 981002, 981033};
  std::string title = Manage::Utility::GetString(::At(kTitles, tab));
  UIUtil::SetLabel(::At(label, tab), count < 1 ? title : title + " " + GetCountString(count));
}

void MailBoxSceneUI::ShowItemCount() { SetTapTitle(Tab::Inventory, ItemManager::Inst().GetCountWithOutUniform()); }

std::string MailBoxSceneUI::PanelOf(Tab tab) {
  constexpr std::array kPanels{"MailGroupUI", "InventoryGroupUI", "ItemExchangeUI"};
  return Format("MailBox/{0}", ::At(kPanels, tab));
}

void MailBoxSceneUI::Light(Tab tab) { ::At(toggle, tab)->SetQuietly(true); }

void MailBoxSceneUI::OnTap(Tab tab) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  stateChangeAction(tab);
}
