#pragma once

/// What differs between builds and editions. Change it through the `On...` functions.
namespace Config {

GAME_ENUM(ProjectType, int, NON, QSL, RJV, WSX, DHUZ)  // Editions, each for one league; this build is QSL.

inline ProjectType project = ProjectType::NON;
/// Whether assets come from downloaded bundles instead of the built-in resources.
inline bool isPatchMode = false;
/// Whether a second batting order is kept, for games without a designated hitter.
inline bool isWithoutDH = false;
inline int gameMaxInning = 12;

/// The root of all downloaded and saved files.
std::string dataPath();
std::string assetBundleDir();

inline bool isQSL() { return project == ProjectType::QSL; }
inline bool isRJV() { return project == ProjectType::RJV; }
inline bool isWSX() { return project == ProjectType::WSX; }
inline bool isDHUZ() { return project == ProjectType::DHUZ; }

void OnProjectType(ProjectType type);
void OnDataPath(const std::string& path);
void OnPatchMode(bool value);
void OnWithoutDH(bool value);
void OnGameMaxInning(int value);

}  // namespace Config
