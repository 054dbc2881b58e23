/*
 * Collects the tools that TOOL defines and starts one on request. Constructors of the static Tool
 * objects fill the shared list during static initialization, so Find and All can serve main. Open
 * then prepares the app's data and adds the tool's component to a new object.
 */
#include "devtools/frame/Tool.h"

#include "app/frame/GameSetting.h"
#include "app/helpers/Debug.h"
#include "devtools/frame/Checkout.h"
#include "engine/services/Files.h"
#include "engine/services/Resources.h"
#include "shell/AppData.h"
#include "shell/AppMaster.h"

namespace {

// A local static is built at the first call, so the list exists whichever source file's Tool is
// constructed first.
std::vector<const Tool*>& Registered() {
  static std::vector<const Tool*> tools;
  return tools;
}

/// Makes the tools' layouts loadable. They are outside `content/`, because the game does not have their classes.
void AddLayouts() {
  std::string folder = Files::Combine(Checkout::Sources(), "devtools/layouts");
  for (const std::string& file : Files::List(folder)) {
    Resources::Override("Tools/" + file, Files::Read(Files::Combine(folder, file)).value_or(""));
  }
}

}  // namespace

Tool::Tool(const char* name, const char* about, ComponentMaker maker) : name(name), about(about), maker(maker) {
  Registered().push_back(this);
}

std::vector<const Tool*> Tool::All() {
  std::vector<const Tool*> tools = Registered();
  std::ranges::sort(tools, {}, [](const Tool* tool) { return std::string_view(tool->name); });
  return tools;
}

const Tool* Tool::Find(std::string_view name) {
  auto found = std::ranges::find(Registered(), name, &Tool::name);
  return found == Registered().end() ? nullptr : *found;
}

Ref<Component> Tool::Open() const {
  Debug::isDebugBuild = true;
  AddLayouts();
  AppMaster::Initialize();
  GameSetting::LoadSetting();
  // Without the tables no host is created, and main turns the empty Ref into exit code 1.
  if (!AppData::Initialize()) return {};
  Ref<Object> host = Object::Create("[Tool]");
  host->staysAcrossScenes = true;
  return host->Add(maker);
}
