using Simulator;

DataFolder.Root = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Pimbrel");
using var host = new WindowHost("Pimbrel");
host.Run(Simulation.Setup);
