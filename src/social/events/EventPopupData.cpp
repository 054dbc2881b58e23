#include "social/events/EventPopupData.h"

#include "engine/services/Platform.h"
#include "menu/links/AppMove.h"
#include "platform/ServiceModule.h"

void EventPopupData::OnClickLink() const {
  if (eventType == EventLink::Screen && mainLink > 0) AppMove::Action(mainLink, subLink);
  if (eventType == EventLink::Web) Platform::Inst().OpenUrl(url);
  if (eventType == EventLink::Publisher) ServiceModule::ShowEvent();
}
