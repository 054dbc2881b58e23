#include "engine/services/Files.h"
#include "engine/services/Preferences.h"

// g++ 12 guesses where the thread-local data of a library loaded late (Mesa) lies; a wrong guess ends the leak check.
extern "C" const char* __asan_default_options() { return "intercept_tls_get_addr=0"; }

int main(int count, char** arguments) {
  testing::InitGoogleMock(&count, arguments);
  TemporaryFolder data;
  Files::SetDataFolder(data.path());
  Preferences::UseMemory();
  return RUN_ALL_TESTS();
}
