#include "platform/ServiceModule.h"

namespace ServiceModule {
namespace {

std::unique_ptr<IModule> installed;

}  // namespace

void Init(std::unique_ptr<IModule> module) { installed = std::move(module); }

IModule& Module() {
  static IModule none;
  return installed ? *installed : none;
}

}  // namespace ServiceModule
