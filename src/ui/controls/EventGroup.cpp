/*
 * Writes an event's text into a label, either as it is or with a rate filled in.
 */
#include "ui/controls/EventGroup.h"

#include "app/text/TextUtility.h"
#include "ui/screens/UIUtil.h"

namespace Unit {

COMPONENT(EventGroup)

void EventGroup::Describe(Fields& f) { FIELD(label_Evt); }

void EventGroup::Set_String(StringId stringId) { UIUtil::SetLabel(label_Evt, stringId); }

void EventGroup::Set_String(StringId stringId, float evtRate, std::string_view format) {
  // With `format` "0.#" this builds "{0:0.#}", so the rate is already text when it goes into the
  // string.
  std::string rate = Format("{0:" + std::string(format) + "}", evtRate);
  UIUtil::SetLabel(label_Evt, Manage::Utility::GetStringFormat(stringId, rate));
}

}  // namespace Unit
