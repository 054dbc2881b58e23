#include "engine/services/Files.h"
#include "engine/services/Preferences.h"

int main(int count, char** arguments) {
  testing::InitGoogleMock(&count, arguments);
  TemporaryFolder data;
  Files::SetDataFolder(data.path());
  Preferences::UseMemory();
  return RUN_ALL_TESTS();
}
