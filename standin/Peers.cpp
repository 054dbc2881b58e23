#include "standin/Peers.h"
