#pragma once

GAME_ENUM(PlatformKind, int, Editor, Android, IPhone)
GAME_ENUM(SystemLanguage, int, Unknown, English, Korean, Japanese, Spanish, ChineseSimplified, ChineseTraditional)

/// The device that the game runs on, and what the game asks of it. Tests and tools may change any member.
class Platform : public Singleton<Platform> {
 public:
  Platform();

  bool isPhone() const { return kind != PlatformKind::Editor; }
  bool isEditor() const { return kind == PlatformKind::Editor; }
  /// False in tests and tools, which draw off screen.
  bool hasWindow() const;

  /// Without a window the text stays inside the program.
  std::string clipboard() const;
  void SetClipboard(std::string_view text);
  /// Hands a web, mail or store address to the system; any other kind is refused. Without a window nothing opens.
  bool OpenUrl(const std::string& url);
  void Vibrate();
  /// Shows the system's own short notice, where it has one.
  void ShowToast(const std::string& text);
  void SetNeverSleep(bool value);
  /// Ends the main loop after this frame.
  void Quit() { quitRequested = true; }

  /// The language of a locale name such as "ko_KR.UTF-8".
  static SystemLanguage LanguageOf(std::string_view locale);

  PlatformKind kind = PlatformKind::Editor;
  SystemLanguage systemLanguage = SystemLanguage::Unknown;
  /// Two capital letters, or empty.
  std::string country;
  std::string deviceName, deviceModel, operatingSystem;
  /// Stays the same on one device, and reveals nothing about it.
  std::string deviceId;
  /// Empty where the system does not reveal it.
  std::string phoneNumber;

  /// How many frames a second the main loop shows.
  int targetFrameRate = 60;
  bool neverSleep = false, quitRequested = false;
  std::string lastOpenedUrl, lastToast;
  int vibrationCount = 0;

 private:
  std::string clipboard_;
};
