/*
 * Joins two nested widgets into one panel, both filled from `ClubManager`.
 */
#include "social/club/community/ClubMainOnlineItemUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/ClubManager.h"
#include "social/club/community/ClubOnlineUI.h"
#include "social/club/widgets/ClubBaseUI.h"

TEMPLATE("Club/House/OnlineItem", ClubMainOnlineItemUI)

void ClubMainOnlineItemUI::Describe(Fields& f) { FIELDS(uiClub, uiOnline); }

// `ClubOnlineUI::Init` sets the callback that fills the rows, so it has to run before `Apply`.
void ClubMainOnlineItemUI::Init() { uiOnline->Init(); }

void ClubMainOnlineItemUI::Apply() {
  uiClub->Apply(ClubManager::Inst().clubBase());
  uiOnline->Apply();
}
