#version 330 core

// The pictures that are grey or dissolve; few at a time, so the others need not pay for it.
in vec2 pageSpot;
in vec4 light;
flat in vec4 over;
flat in vec4 change;     // how much has dissolved, and how much colour is gone

uniform sampler2D page;

out vec4 color;

void main()
{
    vec4 c = texture(page, pageSpot);
    c.rgb = mix(c.rgb, vec3(dot(c.rgb, vec3(0.3, 0.59, 0.11))), change.y);
    c *= light;
    c.rgb = mix(c.rgb, over.rgb * c.a, over.a);

    // Blots grow until nothing is left, with an ember along their edge.
    vec2 p = pageSpot * vec2(textureSize(page, 0)) / 5.0;
    float blot = 0.5 + 0.25 * (sin(p.x + 1.6 * sin(p.y * 1.3)) + sin(p.y * 1.1 + 1.8 * sin(p.x * 0.8)));
    float left = blot - change.x * 1.2;
    float ember = clamp(1.0 - left * 6.0, 0.0, 1.0) * min(change.x * 8.0, 1.0);
    c.rgb = mix(c.rgb, vec3(1.0, 0.85, 0.5) * c.a, ember);
    color = c * clamp(left * 10.0 + 1.0, 0.0, 1.0);
}
