global using System.Numerics;
global using Engine;
global using Registry = EmberWilds.MyGameGolbal;
global using TaskStatus = Engine.TaskStatus;
