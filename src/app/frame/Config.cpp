#include "app/frame/Config.h"

#include "app/helpers/Debug.h"
#include "engine/services/Files.h"

namespace Config {
namespace {

std::string chosenDataPath;

template <class T>
void Change(std::string_view format, T& setting, const T& value) {
  Debug::LogFormat("[CONFIG] {0}", Format(format, setting, value));
  setting = value;
}

}  // namespace

std::string dataPath() { return chosenDataPath.empty() ? Files::DataFolder() : chosenDataPath; }
std::string assetBundleDir() { return Files::Combine(dataPath(), "AssetBundle"); }

void OnProjectType(ProjectType type) { Change("ProjectType : '{0}' > '{1}'", project, type); }
void OnDataPath(const std::string& path) { Change("DataPath : '{0}' > '{1}'", chosenDataPath, path); }
void OnPatchMode(bool value) { Change("PatchMode : {0} > {1}", isPatchMode, value); }
void OnWithoutDH(bool value) { Change("WithoutDH : {0} > {1}", isWithoutDH, value); }
void OnGameMaxInning(int value) { Change("GameMaxInning : {0} > {1}", gameMaxInning, value); }

}  // namespace Config
