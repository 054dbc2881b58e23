#include "app/frame/AppConfig.h"
#include "app/frame/Config.h"
#include "engine/scene/World.h"
#include "engine/services/Platform.h"
#include "platform/device/Analytics.h"
#include "platform/device/PluginsUtility.h"
#include "tests/support/engine/LoopbackServer.h"

using namespace Brackwood;

namespace {

class DeviceTest : public testing::Test {
 protected:
  DeviceTest() { Config::OnProjectType(Config::ProjectType::QSL); }
  ~DeviceTest() override {
    World::Inst().Clear();
    Platform::Inst().kind = PlatformKind::Editor;
    Config::OnProjectType(project);
    AppConfig::serviceHost.clear();
  }

  /// Asks for the device's IP address and its country; if `answer` is null, the server stays silent.
  static void LookUp(const char* answer, float secondsPerFrame = 0) {
    LoopbackServer server([&](const LoopbackServer::Peer& peer) {
      if (peer.ReadHttpRequest().starts_with("GET /api/ip_country.php ") && answer) peer.WriteHttpAnswer(200, answer);
      peer.Read();
    });
    AppConfig::serviceHost = server.Url("http");
    Routine routine = Analytics::GetClientIP();
    for (int frames = 0; routine.Step(); ++frames) {
      ASSERT_LE(frames * secondsPerFrame, 3);
      Time::game += secondsPerFrame;
    }
  }

  Config::ProjectType project = Config::project;
  Log::Capture log;
};

}  // namespace

TEST_F(DeviceTest, ABadOrLateAnswerClearsTheAddressAndKeepsTheCountry) {
  for (const char* bad :
       {"<html>", "", R"({"ip":"10.0.0.2"})", R"({"ip":"10.0.0.2","country":7})", static_cast<const char*>(nullptr)}) {
    LookUp(R"({"ip":"10.0.0.1","country":"TW"})");
    EXPECT_EQ(Analytics::ClientIP(), "10.0.0.1");
    LookUp(bad, bad ? 0 : 0.5f);
    EXPECT_EQ(Analytics::ClientIP(), "");
    EXPECT_EQ(Analytics::ClientCountry(), "TW");
  }
}

TEST_F(DeviceTest, OtherEditionsOfTheGameDoNotAskForTheAddress) {
  Config::OnProjectType(Config::ProjectType::RJV);
  LookUp(R"({"ip":"10.0.0.1","country":"TW"})");
  EXPECT_EQ(Analytics::ClientIP(), "");
}

TEST_F(DeviceTest, ThePluginIsMadeOnceAndWorksFromTheNextFrameOn) {
  Platform::Inst().kind = PlatformKind::Android;
  EXPECT_EQ(Plugins::Utility::_GetFreeDiskSize(), 0);
  int objects = World::Inst().top().childCount();
  Plugins::Utility::InitPlugins();
  Plugins::Utility::InitPlugins();
  EXPECT_EQ(World::Inst().top().childCount(), objects + 1);
  Plugins::Utility::_ShowToastMsg("early");
  EXPECT_NE(Platform::Inst().lastToast, "early");

  World::Inst().Advance(0.02f);
  Plugins::Utility::_ShowToastMsg("in time");
  EXPECT_EQ(Platform::Inst().lastToast, "in time");
  EXPECT_GT(Plugins::Utility::_GetFreeDiskSize(), 0);
}
