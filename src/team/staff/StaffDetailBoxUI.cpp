/*
 * Opens the popup for one staff card and passes the card to the detail view inside it. Closing by
 * button and closing through Shuts take the same path, with the same sound.
 */
#include "team/staff/StaffDetailBoxUI.h"

#include "app/helpers/Debug.h"
#include "app/sound/AppSound.h"
#include "engine/scene/Fields.h"
#include "team/staff/StaffDetailUI.h"
#include "ui/screens/MainUI.h"

TEMPLATE("BoxUI/StaffDetailBoxUI", StaffDetailBoxUI)

Ref<StaffDetailBoxUI> StaffDetailBoxUI::OpenDetail(const Ptr<StaffBase>& staff) {
  auto box = MainUI::ActiveUI<StaffDetailBoxUI>(UI::StaffDetailBoxUI, "BoxUI/StaffDetailBoxUI");
  if (box) box->ApplyDetail(staff);
  return box;
}

void StaffDetailBoxUI::Describe(Fields& f) {
  FIELD(detailUI);
  METHOD(OnClose);
}

bool StaffDetailBoxUI::Shuts() {
  OnClose();
  return true;
}

// Without a card the popup logs an error and closes itself again; OpenDetail still returns the box
// in that case.
void StaffDetailBoxUI::ApplyDetail(const Ptr<StaffBase>& staff) {
  if (staff) return detailUI->Apply(staff);
  Debug::LogError("StaffBase is Error");
  OnClose();
}

void StaffDetailBoxUI::OnClose() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  SetActive(false);
}
