#include "economy/events/EventPopupData.h"

#include "engine/services/Platform.h"
#include "platform/ServiceModule.h"
#include "ui/links/AppMove.h"

void EventPopupData::OnClickLink() const {
  if (eventType == EventLink::Screen && mainLink > 0) AppMove::Action(mainLink, subLink);
  if (eventType == EventLink::Web) Platform::Inst().OpenUrl(url);
  if (eventType == EventLink::Publisher) ServiceModule::ShowEvent();
}
