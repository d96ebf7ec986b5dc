global using System.Numerics;
global using Engine;
global using TaskStatus = Engine.TaskStatus;
global using Registry = EmberWilds.MyGameGolbal;
