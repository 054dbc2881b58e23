#include "ui/controls/BackKeyClick.h"

#include "engine/ui/BackKey.h"
#include "engine/ui/TouchArea.h"

COMPONENT(BackKeyClick)

void BackKeyClick::OnEnable() {
  Input::GrabBackKey({&grab_.emplace(), [this] { object().Get<TouchArea>()->onClick.Raise(object()); }});
}
