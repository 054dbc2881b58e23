#include "tests/support/engine/EngineTest.h"

#include "engine/base/Date.h"
#include "engine/layout/LayoutReader.h"
#include "engine/layout/Template.h"
#include "engine/ui/Screen.h"

void EngineTest::ResetEngine() {
  Input::Reset();
  World::Inst().Clear();
  Resources::ClearOverrides();
  Time::scale = 1;
  Random::Seed(1);
  DateTime::SetNow(std::nullopt);
  Screen::SetPixelSize(Screen::designSize);
}

Ref<Object> EngineTest::Show(std::string_view xml, const Ref<Object>& parent) {
  Template layout(ReadLayout(xml));
  Ref<Object> shown = Instantiate(layout.root, parent);
  shown->name = layout.root->name;
  driver.Frames();
  return shown;
}
