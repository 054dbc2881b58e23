#include "engine/services/Platform.h"

#include <SDL.h>
#include <openssl/sha.h>
#include <sys/utsname.h>

#include "engine/services/Files.h"
#include "engine/services/ProgramName.h"

namespace {

std::string SystemLocale() {
  for (const char* variable : {"LC_ALL", "LC_MESSAGES", "LANG"}) {
    if (const char* value = std::getenv(variable); value && *value) return value;
  }
  std::unique_ptr<SDL_Locale, void (*)(void*)> preferred(SDL_GetPreferredLocales(), SDL_free);
  if (!preferred || !preferred->language) return {};
  return Format("{0}_{1}", preferred->language, preferred->country ? preferred->country : "");
}

/// "zh-Hant_TW.UTF-8" gives zh, hant and tw.
std::vector<std::string> LocaleParts(std::string_view locale) {
  return Split(Replace(ToLower(locale.substr(0, locale.find_first_of(".@"))), "-", "_"), '_');
}

/// The machine's own id is confidential, so only a digest leaves here.
std::string DeviceDigest(const std::string& deviceName) {
  std::string source = std::string(kProgramName) + ":" + Files::Read("/etc/machine-id").value_or(deviceName), digits;
  unsigned char digest[SHA256_DIGEST_LENGTH];
  SHA256(reinterpret_cast<const unsigned char*>(source.data()), source.size(), digest);
  for (int i = 0; i < 16; ++i) digits += Format("{0:x2}", digest[i]);
  return digits;
}

}  // namespace

Platform::Platform() {
  std::string_view system = SDL_GetPlatform();
  kind = system == "Android" ? PlatformKind::Android : system == "iOS" ? PlatformKind::IPhone : PlatformKind::Editor;

  std::string locale = SystemLocale();
  systemLanguage = LanguageOf(locale);
  if (auto parts = LocaleParts(locale); parts.size() > 1 && parts.back().size() == 2) country = ToUpper(parts.back());

  utsname names{};
  uname(&names);
  deviceName = names.nodename;
  deviceModel = Format("{0} {1}", system, names.machine);
  operatingSystem = Format("{0} {1}", names.sysname, names.release);
  deviceId = DeviceDigest(deviceName);
}

SystemLanguage Platform::LanguageOf(std::string_view locale) {
  using enum SystemLanguage;
  auto parts = LocaleParts(locale);
  if (parts[0] == "zh") {
    bool isTraditional = Contains(std::array{"hant", "tw", "hk", "mo"}, AtOrEmpty(parts, 1));
    return isTraditional ? ChineseTraditional : ChineseSimplified;
  }
  return Map<std::string, SystemLanguage>{{"en", English}, {"ko", Korean}, {"ja", Japanese}, {"es", Spanish}}.Get(
      parts[0], Unknown);
}

bool Platform::hasWindow() const {
  const char* driver = SDL_GetCurrentVideoDriver();
  return driver && !Contains(std::array{"offscreen", "dummy"}, std::string_view(driver));
}

std::string Platform::clipboard() const {
  if (!hasWindow()) return clipboard_;
  std::unique_ptr<char, void (*)(void*)> text(SDL_GetClipboardText(), SDL_free);
  return text ? text.get() : "";
}

void Platform::SetClipboard(std::string_view text) {
  clipboard_ = text;
  if (hasWindow()) SDL_SetClipboardText(clipboard_.c_str());
}

bool Platform::OpenUrl(const std::string& url) {
  // Addresses come from servers. Without this check, one of them could make the system run a local file.
  constexpr std::array kSchemes{"http://", "https://", "mailto:", "market://", "itms-apps://"};
  if (!FindIf(kSchemes, [lower = ToLower(url)](const char* scheme) { return lower.starts_with(scheme); })) {
    Log::Warning("\"{0}\" is not an address to open", url);
    return false;
  }
  lastOpenedUrl = url;
  return !hasWindow() || SDL_OpenURL(url.c_str()) == 0;
}

void Platform::Vibrate() {
  ++vibrationCount;
  if (!isPhone() || !hasWindow()) return;
  static SDL_Haptic* const motor = SDL_InitSubSystem(SDL_INIT_HAPTIC) == 0 ? SDL_HapticOpen(0) : nullptr;
  if (motor && SDL_HapticRumbleInit(motor) == 0) SDL_HapticRumblePlay(motor, 1, 400);
}

void Platform::SetNeverSleep(bool value) {
  neverSleep = value;
  if (hasWindow()) value ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
}

void Platform::ShowToast(const std::string& text) {
  lastToast = text;
#ifdef __ANDROID__
  SDL_AndroidShowToast(text.c_str(), 0, -1, 0, 0);  // It hands the text to the system's interface thread.
#endif
}
