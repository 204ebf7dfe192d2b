Console.WriteLine("Lumora");
