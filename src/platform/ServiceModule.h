#pragma once

#include "platform/IModule.h"

/// The one way to the publisher's platform; without a module nothing happens and answers are empty.
namespace ServiceModule {

void Init(std::unique_ptr<IModule> module);
/// The player id of the signed-in account.
std::string GetPID();

}  // namespace ServiceModule
